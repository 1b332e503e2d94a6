import {Image, Pressable, StyleSheet, Text, View, type ImageSourcePropType} from 'react-native';

import {Colors, FontFamily, FontSize} from '@/styling/variables';

type Props = {
  tabs: readonly string[];
  selected: number;
  onSelect: (index: number) => void;
  icons?: readonly ImageSourcePropType[];
};

/** Underlined tabs that share the width. */
export const TabRow = ({tabs, selected, onSelect, icons}: Props) => (
  <View accessibilityRole="tablist" style={styles.row}>
    {tabs.map((name, index) => {
      const isSelected = index === selected;
      const icon = icons?.[index];
      return (
        <Pressable
          key={name}
          accessibilityRole="tab"
          aria-selected={isSelected}
          onPress={() => onSelect(index)}
          style={styles.tab}
        >
          <View style={[styles.content, !isSelected && styles.dimmed]}>
            {icon && <Image source={icon} resizeMode="contain" style={styles.icon} />}
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
          </View>
          <View style={[styles.line, isSelected && styles.shown]} />
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', height: 50, backgroundColor: Colors.white},
  tab: {flex: 1, alignItems: 'center', justifyContent: 'flex-end'},
  content: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 6},
  dimmed: {opacity: 0.5},
  icon: {width: 18, height: 18},
  name: {
    flexShrink: 1,
    fontFamily: FontFamily.pfBold,
    fontSize: FontSize.xRegular,
    color: Colors.text,
  },
  line: {alignSelf: 'stretch', height: 4, borderRadius: 6},
  shown: {backgroundColor: Colors.primary},
});
