/*
 * Draws one test as a card, with a tinted head for subject and exam type, two columns for start
 * and end, and a footer with the marks and whatever buttons the caller passes as children. The
 * list position goes through getColor, whose pair tints the head and the subject's name. Both
 * columns come from the same Side component, so the test's length sits under the start and the
 * question count under the end. The card keeps no state: everything follows from its props.
 */
import type {ReactNode} from 'react';
import {Image, StyleSheet, Text, View, type ImageSourcePropType} from 'react-native';

import clockIcon from '@/Assets/Images/clock-theme-icon.png';
import questionIcon from '@/Assets/Images/question-theme-icon.png';
import {ListCard} from '@/components/lists/ListCard';
import {IconText} from '@/components/text/IconText';
import {TwoColumns} from '@/components/text/TwoColumns';
import {getColor} from '@/styling/statusColours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {MarksTag} from '../MarksTag';
import {getSubjectIcon, lengthText} from '../quizFacts';

type Props = {
  /** the position in its list, which picks the colours */
  index: number;
  subjectName?: string;
  examTypeName?: string;
  /**
   * A missing time is fine: the default in joined turns it into '', so replace has a string to
   * work on.
   */
  startingTimestamp?: string;
  endingTimestamp?: string;
  /** minutes */
  examTime?: number;
  /**
   * Printed as it comes, so any words around the number are the caller's.
   */
  questionCount: string;
  /**
   * Only null or undefined falls back to 0, giving "0 marks"; an empty string would pass through
   * and leave the number out.
   */
  marks?: number | string;
  /** what one can do with the test */
  children?: ReactNode;
};

type SideProps = {
  title: string;
  colour: string;
  time?: string;
  icon: ImageSourcePropType;
  fact: string;
};

/** "PM" never stands alone on a line. */
const joined = (time = '') => time.replace(/ (?=[ap]m\b)/i, '\u00a0');

/**
 * In "05-03-2026 10:30 PM" joined swaps just the space before PM for a no-break one, so a narrow
 * column can still wrap between date and clock.
 */
const Side = ({title, colour, time, icon, fact}: SideProps) => (
  <View style={styles.side}>
    <Text style={[texts.fact, {color: colour}]}>{title}</Text>
    <Text style={texts.fact}>{joined(time)}</Text>
    <IconText icon={icon} textStyle={texts.fact}>
      {fact}
    </IconText>
  </View>
);

/** A test in a list. */
export const TestCard = ({
  index,
  subjectName,
  examTypeName,
  startingTimestamp,
  endingTimestamp,
  examTime,
  questionCount,
  marks,
  children,
}: Props) => {
  const {backgroundColor, textColor} = getColor(index);
  return (
    <ListCard
      style={styles.content}
      footer={
        <>
          <MarksTag>{`${marks ?? 0} marks`}</MarksTag>
          {children}
        </>
      }
    >
      <View style={[styles.head, {backgroundColor}]}>
        <View style={styles.box}>
          <Image source={getSubjectIcon(subjectName)} style={styles.subject} />
        </View>
        <View style={styles.names}>
          <Text numberOfLines={1} style={[texts.fact, {color: textColor}]}>
            {subjectName}
          </Text>
          <Text numberOfLines={2} style={texts.name}>
            {examTypeName}
          </Text>
        </View>
      </View>
      <View style={styles.body}>
        <TwoColumns>
          <Side
            title="Starting at:"
            colour={Colors.successText}
            time={startingTimestamp}
            icon={clockIcon}
            fact={lengthText(examTime)}
          />
          <Side
            title="Ending at:"
            colour={Colors.errorText}
            time={endingTimestamp}
            icon={questionIcon}
            fact={questionCount}
          />
        </TwoColumns>
      </View>
    </ListCard>
  );
};

/**
 * The content drops its padding and gap so that the head's tint can reach the card's edges; head
 * and body bring their own. With flex 1 the names take the width left beside the icon, and
 * numberOfLines cuts them there.
 */
const styles = StyleSheet.create({
  content: {padding: 0, gap: 0},
  head: {flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12},
  box: {padding: 6, borderRadius: 8, backgroundColor: Colors.white},
  subject: {width: 36, height: 36},
  names: {flex: 1, gap: 2},
  body: {padding: 14},
  side: {gap: 6},
});
