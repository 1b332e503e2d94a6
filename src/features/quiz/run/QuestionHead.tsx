import {StyleSheet, Text, View} from 'react-native';

import bookmarkIcon from '@/Assets/Images/bookmark-icon.png';
import bookmarkedIcon from '@/Assets/Images/bookmark-selected-icon.png';
import {PictureButton} from '@/components/forms/PictureButton';
import type {Id} from '@/contract/common';
import {texts} from '@/styling/texts';

import {MarksTag} from '../MarksTag';

type Props = {
  number: Id;
  total: number;
  /** nothing where the test hides them */
  marks?: number | string;
  isMarked: boolean;
  onMark: () => void;
};

/** The number of the shown question, its marks and its bookmark. */
export const QuestionHead = ({number, total, marks, isMarked, onMark}: Props) => (
  <View style={styles.row}>
    <Text accessibilityRole="header" style={[texts.heading, styles.number]}>
      {`Q. ${number}/${total}`}
    </Text>
    <PictureButton
      name={isMarked ? 'Remove from review later' : 'Review later'}
      source={isMarked ? bookmarkedIcon : bookmarkIcon}
      onPress={onMark}
    />
    {marks !== undefined && <MarksTag>{`${marks} Marks`}</MarksTag>}
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', minHeight: 32, gap: 16},
  number: {flex: 1},
});
