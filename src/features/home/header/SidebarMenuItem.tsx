import {Image, Pressable, StyleSheet, Text, type ImageSourcePropType} from 'react-native';

import arrowDown from '@/Assets/Images/arrow-down-theme-icon.png';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

type Props = {
  menuIconSource: ImageSourcePropType;
  menuName: string;
  onPress: () => void;
  /** shows a down arrow behind the name */
  activeDropableIcon?: boolean;
  /** of a line that unfolds: whether it has */
  isOpen?: boolean;
  isOnDark?: boolean;
};

/** One line of a menu. */
export const SidebarMenuItem = ({
  menuIconSource,
  menuName,
  onPress,
  activeDropableIcon,
  isOpen,
  isOnDark,
}: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={menuName}
    aria-expanded={isOpen}
    onPress={onPress}
    style={({pressed}) => [styles.row, pressed && styles.pressed]}
  >
    <Image source={menuIconSource} style={styles.icon} />
    <Text style={[styles.name, isOnDark && styles.onDark]}>{menuName}</Text>
    {activeDropableIcon && (
      <Image source={arrowDown} style={[styles.arrow, isOpen && styles.turned]} />
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 14, paddingVertical: 11},
  pressed: {opacity: 0.5},
  icon: {width: 27, height: 27},
  name: {...texts.name, flexShrink: 1},
  onDark: {color: Colors.white},
  arrow: {width: 16, height: 16},
  turned: {transform: [{rotate: '180deg'}]},
});
