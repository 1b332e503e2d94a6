/*
 * Lists the subtopics of a topic as pressable rows under a fixed heading. The component keeps no
 * state: each press hands the whole subtopic record to the caller, which decides what follows. The
 * search words, if given, pass through highlightWord for each name.
 */
import {Image, Pressable, StyleSheet, Text, View} from 'react-native';

import arrow from '@/Assets/Images/arrow-right-icon.png';
import {highlightWord} from '@/components/text/highlightWord';
import type {LearningSubtopic} from '@/contract/elearning';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

type Props = {
  data: readonly LearningSubtopic[];
  /**
   * May be left out; a subtopic without a name is handed to highlightWord as an empty string, so
   * its row still shows and can be pressed.
   */
  input?: string;
  onPress: (subtopic: LearningSubtopic) => void;
};

/** The subtopics of an opened topic. */
export const SubtopicLinkList = ({data, input, onPress}: Props) => (
  <View style={styles.list}>
    <Text style={styles.heading}>Sub Topics</Text>
    {data.map(subtopic => (
      <Pressable
        key={subtopic.id}
        accessibilityRole="button"
        onPress={() => onPress(subtopic)}
        style={({pressed}) => [styles.row, pressed && styles.pressed]}
      >
        <Text style={[texts.name, styles.name]}>{highlightWord(subtopic.name ?? '', input)}</Text>
        <Image source={arrow} resizeMode="contain" style={styles.arrow} />
      </Pressable>
    ))}
  </View>
);

/**
 * The name takes all the width beside the arrow, so the arrows line up at the right edge whatever
 * the length of the names.
 */
const styles = StyleSheet.create({
  list: {paddingBottom: 8},
  heading: {
    ...texts.value,
    paddingHorizontal: 14,
    paddingBottom: 4,
    textTransform: 'uppercase',
    color: Colors.primaryText,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    paddingVertical: 8,
    paddingHorizontal: 14,
  },
  pressed: {backgroundColor: Colors.tint},
  name: {flex: 1},
  arrow: {width: 16, height: 16},
});
