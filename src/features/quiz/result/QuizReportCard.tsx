import {
  Image,
  ImageBackground,
  StyleSheet,
  Text,
  View,
  type ImageSourcePropType,
} from 'react-native';

import clockIcon from '@/Assets/Images/clock-theme-icon.png';
import pencilIcon from '@/Assets/Images/pencil_gray.png';
import questionIcon from '@/Assets/Images/question-theme-icon.png';
import {IconText} from '@/components/text/IconText';
import type {QuizResult} from '@/contract/quiz';
import {parseMoment} from '@/lib/dates';
import {texts} from '@/styling/texts';
import {useCurrentTheme} from '@/styling/theme';
import {Colors} from '@/styling/variables';

/** "05-03-2026 14:30" as "05 Mar, 2026   14:30 PM". */
export const resultTime = (text: string | undefined) =>
  parseMoment(text)?.format('DD MMM, YYYY   HH:mm A') ?? '';

type FactProps = {icon: ImageSourcePropType; name: string; value: string};

const Fact = ({icon, name, value}: FactProps) => (
  <View style={[styles.row, styles.fact]}>
    <IconText icon={icon} tintColor={Colors.white} textStyle={[texts.body, styles.white]}>
      {name}
    </IconText>
    <Text numberOfLines={3} style={[texts.name, styles.white, styles.value]}>
      {value}
    </Text>
  </View>
);

/** The student's marks and the facts of the test. */
export const QuizReportCard = ({result, student}: {result: QuizResult; student: string}) => {
  const {Images} = useCurrentTheme();
  const {subjectname, total_quiz_marks_obtain = 0, total_quiz_marks = 0} = result;
  return (
    <ImageBackground
      source={Images.blueGradientBg}
      resizeMode="cover"
      imageStyle={styles.background}
      style={styles.card}
    >
      <View style={styles.head}>
        <View style={styles.greeting}>
          <Text style={[texts.figure, styles.white]}>Great Job!</Text>
          <Text numberOfLines={3} style={[texts.body, styles.white]}>
            {student}
          </Text>
        </View>
        <Image source={Images.trophyWithBg} resizeMode="contain" style={styles.trophy} />
      </View>
      <View style={styles.row}>
        <Text
          accessibilityRole="header"
          numberOfLines={3}
          style={[texts.heading, styles.white, styles.subject]}
        >
          {`${subjectname || 'NA'} Report`}
        </Text>
        <Text
          style={[texts.heading, styles.marks]}
        >{`${total_quiz_marks_obtain} / ${total_quiz_marks}`}</Text>
      </View>
      <View style={styles.row}>
        <Text style={[texts.fact, styles.white, styles.time]}>
          {resultTime(result.quiz_date_time)}
        </Text>
        <Text style={[texts.fact, styles.white]}>Your Marks</Text>
      </View>
      <View style={styles.line} />
      <Fact icon={questionIcon} name="Test Name" value={result.quiz_name ?? ''} />
      <Fact icon={pencilIcon} name="Attempt" value={`${result.attempt_percentage ?? 0} %`} />
      <Fact icon={clockIcon} name="Time" value={result.time ?? ''} />
    </ImageBackground>
  );
};

const styles = StyleSheet.create({
  card: {
    minHeight: 350,
    gap: 12,
    padding: 18,
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: Colors.secondary,
  },
  background: {width: '100%', height: '100%'},
  head: {flexDirection: 'row', alignItems: 'center', gap: 12},
  greeting: {flex: 1},
  white: {color: Colors.white},
  trophy: {width: 100, height: 100},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12},
  subject: {flex: 1},
  marks: {
    overflow: 'hidden',
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 8,
    color: Colors.secondary,
    backgroundColor: Colors.white,
  },
  line: {height: 1, backgroundColor: '#FFFFFF4D'},
  time: {flexShrink: 1},
  // A value that is too long for the line goes below its name.
  fact: {flexWrap: 'wrap', rowGap: 0},
  value: {flexShrink: 1, minWidth: 0, marginLeft: 'auto', textAlign: 'right'},
});
