/*
 * Draws the row of tabs that `ResourceTabs` gives to `TabPages`. It holds no state: the selected
 * index comes in, and a tap reports its own index through `onSelect`. Names, counts and pictures
 * are matched by position alone, so the three must keep one order.
 */
import {Image, Pressable, StyleSheet, Text, View} from 'react-native';

import all from '@/Assets/Images/tab-icons/all.png';
import allChosen from '@/Assets/Images/tab-icons/all-blue.png';
import audio from '@/Assets/Images/tab-icons/audio.png';
import audioChosen from '@/Assets/Images/tab-icons/audio-blue.png';
import document from '@/Assets/Images/tab-icons/doc.png';
import documentChosen from '@/Assets/Images/tab-icons/doc-blue.png';
import link from '@/Assets/Images/tab-icons/link.png';
import linkChosen from '@/Assets/Images/tab-icons/link-blue.png';
import video from '@/Assets/Images/tab-icons/video.png';
import videoChosen from '@/Assets/Images/tab-icons/video-blue.png';
import type {TabRowProps} from '@/components/lists/TabRow';
import {texts} from '@/styling/texts';

/**
 * Each pair is the plain picture, then the chosen one. The order is that of `tabs` in
 * `ResourceTabs` (all, video, audio, link, document), not that of `places` in `resources.ts`; a
 * tab moved there must move here too.
 */
const pictures = [
  [all, allChosen],
  [video, videoChosen],
  [audio, audioChosen],
  [link, linkChosen],
  [document, documentChosen],
] as const;

/** The tabs of the kinds: an icon over a count. Their names are for screen readers. */
export const KindRow = ({tabs, counts, selected, onSelect}: TabRowProps) => (
  <View accessibilityRole="tablist" style={styles.row}>
    {tabs.map((name, index) => {
      // With `selected` at 3 the link tab takes `pictures[3][1]`, its blue icon, and the others
      // take their entry 0. Until the counts are known, a space keeps the line's height, and the
      // label is trimmed to the bare name, "Video" instead of "Video 3".
      const isSelected = index === selected;
      return (
        <Pressable
          key={name}
          accessibilityRole="tab"
          accessibilityLabel={`${name} ${counts?.[index] ?? ''}`.trim()}
          aria-selected={isSelected}
          onPress={() => onSelect(index)}
          style={styles.tab}
        >
          <Image
            source={pictures[index]?.[isSelected ? 1 : 0]}
            resizeMode="contain"
            style={styles.icon}
          />
          <Text style={[texts.value, !isSelected && styles.dimmed]}>{counts?.[index] ?? ' '}</Text>
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', minHeight: 60, backgroundColor: '#F3F8FC'},
  tab: {flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 6},
  icon: {width: 24, height: 24},
  dimmed: {opacity: 0.65},
});
