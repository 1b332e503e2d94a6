/*
 * Draws a row of tabs and reports a tap by its index. It keeps no selection itself, so the
 * underline moves only when the caller passes another `selected`. Names, icons and counts belong
 * together by position, and the names in the row also decide which tabs may shrink.
 */
import {Image, Pressable, StyleSheet, Text, View, type ImageSourcePropType} from 'react-native';

import {mostGrowth} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors, FontFamily, FontSize} from '@/styling/variables';

export type TabRowProps = {
  /**
   * Each name is also the React key of its tab, so no two tabs may bear the same one.
   */
  tabs: readonly string[];
  selected: number;
  onSelect: (index: number) => void;
  icons?: readonly ImageSourcePropType[];
  /** a number beside a tab's name; 0 or none shows nothing */
  counts?: readonly (number | undefined)[];
};

/**
 * A name with a space may take two lines. Beside `Sent messages`, the tab `Inbox` gets `whole` and
 * keeps its width while the longer one gives way; if no name has a space, all tabs may shrink.
 */
const hasSeveralWords = (name: string) => name.includes(' ');

/** Underlined tabs that share the width. */
export const TabRow = ({tabs, selected, onSelect, icons, counts}: TabRowProps) => {
  // Large letters need the icons' room.
  const shownIcons = useLargeLetters() ? undefined : icons;
  return (
    <View accessibilityRole="tablist" style={styles.row}>
      {tabs.map((name, index) => {
        const isSelected = index === selected;
        // Undefined when there are no icons, when large letters hide them, or when the list is
        // shorter than the tabs; the tab then shows its name without one.
        const icon = shownIcons?.[index];
        // The ternary below matters for 0: with `&&` the 0 itself would be rendered outside a
        // `Text`, which React Native refuses.
        const count = counts?.[index];
        return (
          <Pressable
            key={name}
            accessibilityRole="tab"
            aria-selected={isSelected}
            onPress={() => onSelect(index)}
            style={[
              styles.tab,
              // Beside a name that can go on two lines, a single word is not broken.
              tabs.some(hasSeveralWords) && !hasSeveralWords(name) && styles.whole,
            ]}
          >
            <View style={[styles.content, !isSelected && styles.dimmed]}>
              {icon && <Image source={icon} resizeMode="contain" style={styles.icon} />}
              <Text
                numberOfLines={hasSeveralWords(name) ? 2 : 1}
                maxFontSizeMultiplier={mostGrowth}
                style={styles.name}
              >
                {name}
              </Text>
              {count ? <Text style={styles.count}>{count}</Text> : null}
            </View>
            <View style={[styles.line, isSelected && styles.shown]} />
          </Pressable>
        );
      })}
    </View>
  );
};

/**
 * `line` has its height on each tab and gets a colour only on the selected one, so nothing shifts
 * when the selection moves.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', minHeight: 50, backgroundColor: Colors.white},
  // A long name takes more of the width than a short one, so that large letters fit as well.
  tab: {flexGrow: 1, flexShrink: 1, alignItems: 'center', justifyContent: 'flex-end'},
  whole: {flexShrink: 0},
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    gap: 6,
    paddingTop: 4,
    paddingHorizontal: 6,
  },
  dimmed: {opacity: 0.65},
  icon: {width: 18, height: 18},
  name: {...texts.name, flexShrink: 1, textAlign: 'center'},
  count: {
    minWidth: 22,
    paddingHorizontal: 6,
    borderRadius: 11,
    overflow: 'hidden',
    fontFamily: FontFamily.sfSemiBold,
    fontSize: FontSize.small,
    lineHeight: 22,
    textAlign: 'center',
    color: Colors.white,
    backgroundColor: Colors.primary,
  },
  line: {alignSelf: 'stretch', height: 4, borderRadius: 6},
  shown: {backgroundColor: Colors.primary},
});
