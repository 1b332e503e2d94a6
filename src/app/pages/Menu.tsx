/*
 * Stacks a heading, a blur over the whole page and a second heading. Later siblings are drawn on
 * top, so the order of the three decides which heading is blurred. Without a wallpaper address in
 * the build settings, the light blue ground shows instead.
 */
import {BlurView} from 'expo-blur';
import {ImageBackground, StyleSheet, Text} from 'react-native';

import {buildSettings} from '@/settings';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

const {menuWallpaperUrl} = buildSettings;

/** A demonstration of text under and over a blur. */
export default function Menu() {
  return (
    <ImageBackground
      source={menuWallpaperUrl ? {uri: menuWallpaperUrl} : undefined}
      style={styles.page}
    >
      <Text style={texts.heading}>Hi, I am some blurred text</Text>
      <BlurView tint="light" intensity={10} style={StyleSheet.absoluteFill} />
      <Text style={texts.heading}>I&apos;m the non blurred text</Text>
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    backgroundColor: Colors.lightBlue,
  },
});
