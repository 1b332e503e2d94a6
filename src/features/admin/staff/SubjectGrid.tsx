/*
 * Lays out the subjects of an employee two in a row and keeps a long list short until it is asked
 * for. While it is folded, the fourth tile is covered by a button with the number of subjects left
 * out, and pressing that button shows them all. There is no way back to the folded form while the
 * component stays mounted.
 */
import {useState} from 'react';
import {Image, Pressable, StyleSheet, Text, View} from 'react-native';

import {getLearningSubjectIcon} from '@/components/text/subjects';
import type {TaughtSubject} from '@/contract/admin';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

const firstOnes = 4;

/** What an employee teaches: four subjects, and a box over the last one that shows the others. */
export const SubjectGrid = ({subjects}: {subjects: TaughtSubject[]}) => {
  // Up to four subjects need no button, so the grid starts whole. The initial value is taken at
  // mount, and a later change of subjects doesn't fold or unfold it.
  const [isWhole, setIsWhole] = useState(subjects.length <= firstOnes);
  // Seven subjects give 7 - 4 = 3, shown as '3+'. With fewer than four this is negative, but then
  // isWhole is true and the number isn't shown.
  const hidden = subjects.length - firstOnes;
  return (
    <View style={styles.grid}>
      {(isWhole ? subjects : subjects.slice(0, firstOnes)).map((subject, index) => (
        <View key={index} style={styles.tile}>
          <Image source={getLearningSubjectIcon(subject.subject_name).img} style={styles.icon} />
          <View style={styles.texts}>
            <Text style={texts.value}>{subject.subject_name}</Text>
            <Text style={texts.detail}>{subject.class_section}</Text>
          </View>
          {!isWhole && index === firstOnes - 1 && (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={`${hidden} more`}
              onPress={() => setIsWhole(true)}
              style={styles.more}
            >
              <Text style={styles.number}>{hidden}+</Text>
            </Pressable>
          )}
        </View>
      ))}
    </View>
  );
};

/**
 * Two tiles of 48.5% fill 97% of a row, and space-between turns the other 3% into the gap. The
 * button is stretched over its tile by the four zero offsets, and the tile's hidden overflow clips
 * it to the rounded corners.
 */
const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 10},
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    width: '48.5%',
    minHeight: 60,
    padding: 8,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.line,
  },
  icon: {width: 32, height: 32},
  texts: {flex: 1},
  more: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#000000B3',
  },
  number: {...texts.figure, color: Colors.white},
});
