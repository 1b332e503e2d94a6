import {Image, StyleSheet, Text, View, type ImageRequireSource} from 'react-native';

import {ListCard} from '@/components/lists/ListCard';
import {StatusChip, type ChipColours} from '@/components/lists/StatusChip';
import type {SubjectAttendanceEntry} from '@/contract/attendance';
import {chipColours} from '@/styling/statusColours';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors} from '@/styling/variables';

const icons: Record<string, ImageRequireSource> = {
  english: require('@/Assets/Images/Attendance/English.png'),
  science: require('@/Assets/Images/Attendance/Physics.png'),
  physics: require('@/Assets/Images/Attendance/Physics.png'),
  chemistry: require('@/Assets/Images/Attendance/Chemistry.png'),
  'general knowledge': require('@/Assets/Images/Attendance/GK.png'),
  'social science': require('@/Assets/Images/Attendance/History.png'),
  history: require('@/Assets/Images/Attendance/History.png'),
  mathematics: require('@/Assets/Images/Attendance/Maths.png'),
  hindi: require('@/Assets/Images/Attendance/Hindi.png'),
};
const otherIcon: ImageRequireSource = require('@/Assets/Images/TimeTableImages/All_Subjects.png');

const blue: ChipColours = {
  color: '#005CAB',
  backgroundColor: '#006CC91A',
  borderColor: '#006CC94D',
};

const statuses: Record<string, ChipColours> = {
  Present: chipColours.good,
  Absent: chipColours.bad,
  Leave: {color: Colors.text, backgroundColor: `${Colors.text}1A`, borderColor: `${Colors.text}4D`},
  'Late Coming': chipColours.info,
  'Half Day': chipColours.waiting,
  Absents: {...blue, borderColor: Colors.error},
};

/** The server writes "null" where it knows no time. */
const timeOf = (time: string | undefined) => (!time || time === 'null' ? 'N/A' : time);

/** A period of a day and whether the student was there. */
export const SubjectPeriodCard = ({period}: {period: SubjectAttendanceEntry}) => {
  const {subjectname = '', starttime, endtime, statusname} = period;
  const isLarge = useLargeLetters();
  const status = statusname && (
    <StatusChip text={statusname} colours={statuses[statusname] ?? blue} />
  );
  return (
    <ListCard isRow>
      <Image source={icons[subjectname.toLowerCase()] ?? otherIcon} style={styles.icon} />
      <View style={styles.texts}>
        <Text style={texts.name}>{subjectname}</Text>
        <Text style={texts.detail}>
          {timeOf(starttime)} - {timeOf(endtime)}
        </Text>
        {isLarge && status}
      </View>
      {!isLarge && status}
    </ListCard>
  );
};

const styles = StyleSheet.create({icon: {width: 48, height: 48}, texts: {flex: 1}});
