import {StyleSheet} from 'react-native';

import {StatusPalette} from '@/styling/statusColours';
import {FontFamily} from '@/styling/variables';

/** Two text styles that the staff screens share. */
export const styles = StyleSheet.create({
  boldBlackText: {fontFamily: FontFamily.sfMedium, fontSize: 15, color: '#8e959f'},
  SofiaProGreyText: {
    fontFamily: FontFamily.sfMedium,
    fontSize: 14,
    color: StatusPalette.value_color,
  },
});
