import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import type {DashboardData} from '@/contract/home';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

type Props = {student: DashboardData | null; greeting?: string; children: ReactNode};

/**
 * Class and enrolment number in one line, on a dark ground. Each is one text: of several, a browser that
 * translates the page keeps those of the child before.
 */
export const StudentFacts = ({student}: {student: DashboardData | null}) => {
  const {classname = '', sectionname = '', enrollmentno = ''} = student ?? {};
  return (
    <View style={styles.facts}>
      <Text numberOfLines={1} style={[styles.fact, styles.whole]}>
        {`${classname}-${sectionname}`}
      </Text>
      {enrollmentno !== '' && (
        <>
          <View style={styles.dot} />
          <Text numberOfLines={1} style={styles.fact}>
            {enrollmentno}
          </Text>
        </>
      )}
    </View>
  );
};

/** Who is signed in: a picture (its child), name, class and enrolment number on a dark ground. */
export const StudentLine = ({student, greeting = '', children}: Props) => (
  <View style={styles.row}>
    {children}
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.name}>
        {`${greeting}${student?.studentname ?? ''}`}
      </Text>
      <StudentFacts student={student} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, flexShrink: 1},
  texts: {flexShrink: 1, gap: 2},
  name: {...texts.heading, color: Colors.white},
  facts: {flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '100%'},
  fact: {...texts.fact, flexShrink: 1, opacity: 0.85, color: Colors.white},
  // of the two, the number makes room
  whole: {flexShrink: 0, maxWidth: '100%'},
  dot: {width: 4, height: 4, borderRadius: 2, backgroundColor: Colors.white},
});
