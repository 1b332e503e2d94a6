import {Image, ScrollView, StyleSheet, Text, View, type ImageSourcePropType} from 'react-native';

import greenClock from '@/Assets/Images/greenClock.png';
import ruler from '@/Assets/Images/Lines.png';
import redClock from '@/Assets/Images/redClock.png';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {PersonRow} from '@/components/lists/PersonRow';
import {ProgressBar} from '@/components/lists/ProgressBar';
import {IconText} from '@/components/text/IconText';
import {formatDay, formatMoment} from '@/lib/dates';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';
import {statusFills} from '@/styling/statusColours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {DayStatus} from './DayStatus';
import {workedShare, workedTime} from './staffDays';

type TimeProps = {icon: ImageSourcePropType; label: string; time: string};

const Time = ({icon, label, time}: TimeProps) => (
  <View style={styles.time}>
    <IconText icon={icon} textStyle={texts.label}>
      {label}
    </IconText>
    <Text style={texts.name}>{time}</Text>
  </View>
);

/** One day of the employee: when they came and went, and how much of a day of nine hours that makes. */
export default function MyAttendanceDetailScreen({
  navigation,
  route,
}: ScreenProps<'MyAttendanceDetailScreen'>) {
  const {data: day, attendanceDate, employeeName = '', employeeData} = route.params;
  const from = formatMoment(day.in_time, 'hh:mm A', 'NA');
  const to = formatMoment(day.out_time, 'hh:mm A', 'NA');
  return (
    <View style={globalStyles.page}>
      <BlueHeader heading="My Attendance" navigation={navigation} />
      <ScrollView>
        <PersonRow
          image_url={employeeData?.image_path}
          name={employeeName}
          lines={[String(employeeData?.employeeId ?? '')]}
          status={<DayStatus status={day.actual_status} />}
        />
        <View style={styles.page}>
          <View>
            <Text style={texts.label}>Shifting Date & Time:</Text>
            <Text style={texts.value}>
              {`${formatDay(attendanceDate, 'ddd, DD MMM, YYYY')} | ${from} - ${to}`}
            </Text>
          </View>
          <View style={styles.panel}>
            <View style={styles.row}>
              <Time icon={greenClock} label="In:" time={from} />
              <View style={styles.bar} />
              <Time icon={redClock} label="Out:" time={to} />
            </View>
            <View>
              <View style={styles.hours}>
                <Text style={texts.label}>Working hrs:</Text>
                <Text style={styles.worked}>{workedTime(day)}</Text>
              </View>
              <Image source={ruler} resizeMode="stretch" style={styles.ruler} />
              <ProgressBar
                value={workedShare(day)}
                label="Share of a day of nine hours"
                colour={statusFills.good}
                ground={Colors.error}
                height={10}
              />
            </View>
          </View>
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {gap: 16, padding: 16},
  panel: {
    gap: 20,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.line,
  },
  row: {flexDirection: 'row', gap: 16},
  time: {flex: 1, gap: 4},
  bar: {width: 1, backgroundColor: Colors.line},
  hours: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  worked: {...texts.figure, color: Colors.primaryText},
  ruler: {width: '100%', height: 24, marginBottom: 4},
});
