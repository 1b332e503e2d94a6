import {useState, type ReactNode} from 'react';
import {Image, Pressable, StyleSheet, Text, View, type ImageSourcePropType} from 'react-native';

import arrow from '@/Assets/Images/arrow-down-theme-icon.png';
import {Colors, FontFamily, FontSize} from '@/styling/variables';

type Props = {menuIconSource: ImageSourcePropType; menuName: string; children: ReactNode};

/** A line of the menu that unfolds what belongs to it. */
export const ExpandableMenuItem = ({menuIconSource, menuName, children}: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={({pressed}) => [styles.row, pressed && styles.pressed]}
      >
        <Image source={menuIconSource} style={styles.icon} />
        <Text style={styles.name}>{menuName}</Text>
        <Image source={arrow} style={[styles.arrow, isOpen && styles.turned]} />
      </Pressable>
      {isOpen && <View style={styles.children}>{children}</View>}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 14, paddingVertical: 11},
  pressed: {opacity: 0.5},
  icon: {width: 27, height: 27},
  name: {
    flexShrink: 1,
    fontFamily: FontFamily.pfBold,
    fontSize: FontSize.xRegular,
    color: Colors.white,
  },
  arrow: {width: 16, height: 16},
  turned: {transform: [{rotate: '180deg'}]},
  children: {flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingLeft: 41, paddingVertical: 8},
});
