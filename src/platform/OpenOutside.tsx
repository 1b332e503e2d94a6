import {Pressable, StyleSheet, Text, type StyleProp, type ViewStyle} from 'react-native';

import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {openAddress} from './openAddress';

type Props = {
  address: string;
  /** ends a page, over its whole width */
  isFoot?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** For pages that show more, or only show, in the browser. A file on the phone has no web address. */
export const OpenOutside = ({address, isFoot, style}: Props) =>
  /^https?:\/\/./i.test(address) && (
    <Pressable
      accessibilityRole="link"
      onPress={() => void openAddress(address)}
      style={({pressed}) => [styles.link, isFoot && styles.foot, style, pressed && styles.pressed]}
    >
      <Text style={[texts.link, styles.text]}>Open in browser</Text>
    </Pressable>
  );

const styles = StyleSheet.create({
  link: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: Colors.white,
  },
  foot: {borderTopWidth: 1, borderTopColor: Colors.line},
  text: {textAlign: 'center'},
  pressed: {backgroundColor: Colors.tint},
});
