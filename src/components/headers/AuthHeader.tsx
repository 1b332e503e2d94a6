/*
 * Draws a picture with its content pushed to the lower edge: progress bar, way back, title and a
 * line, from top to bottom. It keeps no state: the props alone decide which parts appear, and the
 * title's `Text` stays in place even when empty.
 */
import {ImageBackground, StyleSheet, Text, View} from 'react-native';

import backIcon from '@/Assets/Images/back-white.png';
import background from '@/Assets/Images/header-bg.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {veilColours} from '@/styling/colours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

type Props = {
  /** title */
  text3?: string;
  /** line under the title */
  text6?: string;
  /**
   * Shows the bar; without it `progress` has no effect. A `progress` of 0.25 fills 25% of the
   * width and is read out as 25.
   */
  isProgress?: boolean;
  /** filled share of the bar, 0 to 1 */
  progress?: number;
  /**
   * Without it there is no arrow.
   */
  backPress?: () => void;
  /**
   * The least height, 180 by default: longer texts can still make the header grow.
   */
  authHeight?: number;
};

/** The tall header of the sign-in pages. */
export const AuthHeader = ({
  text3,
  text6,
  isProgress,
  progress = 0,
  backPress,
  authHeight = 180,
}: Props) => (
  <ImageBackground
    source={background}
    resizeMode="cover"
    imageStyle={styles.background}
    style={[styles.header, {minHeight: authHeight}]}
  >
    {isProgress && (
      <View
        accessibilityRole="progressbar"
        accessibilityLabel="Sign-in progress"
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.round(progress * 100)}
        style={styles.bar}
      >
        <View style={[styles.filled, {width: `${progress * 100}%`}]} />
      </View>
    )}
    {backPress && (
      <PictureButton
        name="Back"
        source={backIcon}
        size={30}
        onPress={backPress}
        style={styles.back}
      />
    )}
    <Text accessibilityRole={text3 ? 'header' : undefined} style={styles.title}>
      {text3}
    </Text>
    {text6 ? <Text style={styles.line}>{text6}</Text> : null}
  </ImageBackground>
);

/**
 * `overflow: 'hidden'` clips the picture and the filled part to the rounded corners around them.
 * The bar's opacity dims its filled part as well.
 */
const styles = StyleSheet.create({
  // a browser would take the picture's own size
  background: {width: '100%', height: '100%'},
  header: {
    justifyContent: 'flex-end',
    paddingHorizontal: 15,
    paddingVertical: 30,
    overflow: 'hidden',
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    backgroundColor: Colors.themeNavyBlue,
  },
  bar: {
    height: 6,
    marginBottom: 30,
    borderRadius: 3,
    overflow: 'hidden',
    opacity: 0.5,
    backgroundColor: veilColours.header,
  },
  filled: {height: '100%', borderRadius: 3, backgroundColor: Colors.primary},
  back: {alignSelf: 'flex-start', marginBottom: 10},
  title: {...texts.heading, marginBottom: 15, color: Colors.white},
  line: {...texts.fact, opacity: 0.7, color: Colors.white},
});
