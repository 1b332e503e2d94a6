import type {ReactNode} from 'react';
import {StyleSheet, Text} from 'react-native';

import backIcon from '@/Assets/Images/back-white.png';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {mostGrowth} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

type Props = {subject: string; onBack: () => void; children?: ReactNode};

/** The bar over one homework, with room for an action. */
export const SubjectBar = ({subject, onBack, children}: Props) => (
  <HeaderBar source={backIcon} onPress={onBack}>
    <Text
      accessibilityRole="header"
      numberOfLines={2}
      maxFontSizeMultiplier={mostGrowth} // the bar has room for two lines of this size
      style={styles.title}
    >
      {subject}
    </Text>
    {children}
  </HeaderBar>
);

const styles = StyleSheet.create({
  title: {...texts.heading, flex: 1, marginHorizontal: 12, color: Colors.white},
});
