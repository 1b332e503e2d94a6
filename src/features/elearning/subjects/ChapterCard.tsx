/*
 * Draws one numbered chapter of a subject, with its count of topics, and opens the chapter's
 * summary on a tap. The serial number is both the text in the badge and the key to the colours, so
 * cards next to each other differ.
 */
import {Image, StyleSheet, Text, View, type ImageSourcePropType} from 'react-native';

import {ListCard} from '@/components/lists/ListCard';
import {highlightWord} from '@/components/text/highlightWord';
import type {LearningChapter} from '@/contract/elearning';
import type {AppNavigation} from '@/navigation/params';
import {chipColours, getColor} from '@/styling/statusColours';

import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

/** The dark sides of the cards' four hues, for small letters. */
const labelColours = [
  chipColours.info.color,
  chipColours.waiting.color,
  chipColours.good.color,
  '#A013B3',
];

type Props = {
  data: LearningChapter;
  navigation: AppNavigation;
  /** from 1; the colours take turns by it */
  serialNo: number;
  /**
   * Goes along to the summary screen, since the chapter is passed there without its subject; left
   * out, it becomes an empty string.
   */
  subjectName?: string;
  iconSource: ImageSourcePropType;
  /** the words to mark */
  input?: string;
};

/** A chapter in a list; a tap opens it. */
export const ChapterCard = ({
  data,
  navigation,
  serialNo,
  subjectName = '',
  iconSource,
  input,
}: Props) => {
  const {textColor} = getColor(serialNo - 1);
  // The remainder makes the four colours repeat: number 1 takes index 0, number 4 index 3, and
  // number 5 index 0 again. A number of 0 would give index -1 and no colour.
  const color = labelColours[(serialNo - 1) % labelColours.length];
  // The added 1F is the alpha part of a hex colour, 31 of 255 or about 12%. It works only while
  // textColor has the six-digit form #RRGGBB.
  return (
    <ListCard
      isRow
      onPress={() => navigation.navigate('SubjectSummaryScreen', {subjectName, data})}
      style={{backgroundColor: `${textColor}1F`}}
    >
      <View style={styles.badge}>
        <Text style={[texts.value, {color}]}>{serialNo}</Text>
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={texts.name}>
          {highlightWord(data.name ?? '', input)}
        </Text>
        <View style={styles.line}>
          <View style={[styles.dot, {backgroundColor: textColor}]} />
          <Text style={[texts.small, styles.label, {color}]}>
            Topic {data.topiclist?.length ?? 0}
          </Text>
        </View>
      </View>
      <Image source={iconSource} resizeMode="contain" style={styles.arrow} />
    </ListCard>
  );
};

const styles = StyleSheet.create({
  badge: {
    minWidth: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 18,
    backgroundColor: Colors.white,
  },
  texts: {flex: 1, gap: 2},
  line: {flexDirection: 'row', alignItems: 'center', gap: 6},
  dot: {width: 8, height: 8, borderRadius: 4},
  label: {textTransform: 'uppercase'},
  arrow: {width: 20, height: 20},
});
