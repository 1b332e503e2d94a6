/**
 * Gives Android's push notifications a default picture and tint, in three steps that meet through
 * resource names. The first copies the picture into the native project as `notification_icon`, the
 * second stores the colour as `notification_icon_color`, and the third points the manifest's
 * messaging entries at both. A name changed in one step has to change in the manifest step too.
 */
const {copyFileSync, mkdirSync} = require('node:fs');
const {join} = require('node:path');

const {
  AndroidConfig,
  withAndroidColors,
  withAndroidManifest,
  withDangerousMod,
  withPlugins,
} = require('expo/config-plugins');

const entry = (about, resource, more) => ({
  $: {
    'android:name': `com.google.firebase.messaging.default_notification_${about}`,
    'android:resource': resource,
    ...more,
  },
});

/** The white sign and the colour of Android's notifications. */
module.exports = (config, {icon, color}) =>
  withPlugins(config, [
    [
      withDangerousMod,
      [
        'android',
        project => {
          const {platformProjectRoot, projectRoot} = project.modRequest;
          const folder = join(platformProjectRoot, 'app/src/main/res/drawable-xxxhdpi');
          mkdirSync(folder, {recursive: true});
          copyFileSync(join(projectRoot, icon), join(folder, 'notification_icon.png'));
          return project;
        },
      ],
    ],
    [
      withAndroidColors,
      project => {
        const colour = {$: {name: 'notification_icon_color'}, _: color};
        project.modResults = AndroidConfig.Colors.setColorItem(colour, project.modResults);
        return project;
      },
    ],
    [
      withAndroidManifest,
      project => {
        const app = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
        // Older entries for these defaults go before the new ones are added, so a second run over
        // the same manifest doesn't double them; all other meta-data stays.
        app['meta-data'] = [
          ...(app['meta-data'] ?? []).filter(
            ({$}) => !/default_notification_/.test($['android:name']),
          ),
          entry('icon', '@drawable/notification_icon'),
          // The push SDK names a white of its own.
          entry('color', '@color/notification_icon_color', {'tools:replace': 'android:resource'}),
        ];
        return project;
      },
    ],
  ]);
