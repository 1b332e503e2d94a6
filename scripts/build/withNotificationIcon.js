const {copyFileSync, mkdirSync} = require('node:fs');
const {join} = require('node:path');

const {withAndroidColors, withDangerousMod} = require('expo/config-plugins');

/** The white sign and the colour of Android's notifications, under the names that the push kit asks for. */
module.exports = (config, {icon, color}) =>
  withAndroidColors(
    withDangerousMod(config, [
      'android',
      project => {
        const {platformProjectRoot, projectRoot} = project.modRequest;
        const folder = join(platformProjectRoot, 'app/src/main/res/drawable-xxxhdpi');
        mkdirSync(folder, {recursive: true});
        copyFileSync(join(projectRoot, icon), join(folder, 'notification_icon.png'));
        return project;
      },
    ]),
    project => {
      project.modResults.resources.color = [
        ...(project.modResults.resources.color ?? []),
        {$: {name: 'notification_icon_color'}, _: color},
      ];
      return project;
    },
  );
