import type {ReactNode} from 'react';
import {StyleSheet, type ImageSourcePropType} from 'react-native';

import {IconText} from '@/components/text/IconText';
import {texts} from '@/styling/texts';

type Props = {icon: ImageSourcePropType; label?: string; value?: ReactNode};

/** A fact beside its icon, "NA" when the school holds none. */
export const FactLine = ({icon, label, value}: Props) => (
  <IconText icon={icon} size={18} textStyle={styles.text} style={styles.line}>
    {label}
    {value || 'NA'}
  </IconText>
);

const styles = StyleSheet.create({
  line: {alignItems: 'flex-start'},
  // a browser would cut a long address otherwise
  text: {...texts.detail, minWidth: 0},
});
