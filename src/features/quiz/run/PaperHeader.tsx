import type {ReactNode} from 'react';
import {Image, Pressable, StyleSheet, Text, View} from 'react-native';

import exitIcon from '@/Assets/Images/exit-icon.png';
import paletteIcon from '@/Assets/Images/palette-icon.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {Reach} from '@/platform/Reach';
import {mostGrowth} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

type Props = {
  title: string;
  /** the countdown */
  children: ReactNode;
  /** a request runs, or there is no paper yet */
  isResting: boolean;
  onEnd: () => void;
  /** without it there is no palette */
  onPalette?: () => void;
};

/** The bar over every test: its name, the way to all questions, the time and the end. */
export const PaperHeader = ({title, children, isResting, onEnd, onPalette}: Props) => (
  <HeaderBar contentBoxStyle={styles.bar}>
    <Text accessibilityRole="header" numberOfLines={2} style={[texts.name, styles.title]}>
      {title}
    </Text>
    <View style={styles.row}>
      {onPalette && (
        <PictureButton
          name="All questions"
          source={paletteIcon}
          onPress={onPalette}
          disabled={isResting}
          style={isResting && styles.resting}
        />
      )}
      <View style={styles.timer}>{children}</View>
      <Pressable
        accessibilityRole="button"
        disabled={isResting}
        hitSlop={12}
        onPress={onEnd}
        style={({pressed}) => [styles.end, (isResting || pressed) && styles.resting]}
      >
        <Reach by={12} />
        <Text maxFontSizeMultiplier={mostGrowth} style={[texts.value, styles.endText]}>
          End Quiz
        </Text>
        <Image source={exitIcon} tintColor={ending} style={styles.exit} />
      </Pressable>
    </View>
  </HeaderBar>
);

/** `errorLight`, lighter still: it is read on dark blue. */
const ending = '#FFA3B3';

const styles = StyleSheet.create({
  bar: {flexDirection: 'column', minHeight: 92, paddingVertical: 12, gap: 10},
  title: {alignSelf: 'stretch', color: Colors.white},
  row: {flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: 16},
  timer: {flex: 1, height: 32},
  end: {flexDirection: 'row', alignItems: 'center', gap: 6},
  endText: {color: ending},
  exit: {width: 18, height: 18},
  resting: {opacity: 0.4},
});
