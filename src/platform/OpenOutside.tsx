import {Pressable, StyleSheet, Text, type StyleProp, type ViewStyle} from 'react-native';

import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {openAddress} from './openAddress';

type Props = {address: string; style?: StyleProp<ViewStyle>};

/** At the foot of a page, for one that shows more, or shows at all, outside of the app. */
export const OpenOutside = ({address, style}: Props) => (
  <Pressable
    accessibilityRole="link"
    onPress={() => void openAddress(address)}
    style={({pressed}) => [styles.line, style, pressed && styles.pressed]}
  >
    <Text style={texts.link}>Open in browser</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  line: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: Colors.line,
    backgroundColor: Colors.white,
  },
  pressed: {backgroundColor: Colors.tint},
});
