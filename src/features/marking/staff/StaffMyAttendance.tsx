import type {Dayjs} from 'dayjs';
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import noAttendance from '@/Assets/Images/TimeTableImages/noTimeTable.png';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {MonthHead} from '@/components/popups/MonthHead';
import {ListBody} from '@/components/states/ListBody';
import {useLoad} from '@/components/states/useLoad';
import {useReturn} from '@/components/states/useReturn';
import {useToday} from '@/components/text/useToday';
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {ClockInCard, MonthCounters} from './MonthSummary';
import {StaffDayRow} from './StaffDayRow';
import {fetchAttendanceDetails} from './staffAttendanceService';
import {daysOf} from './staffDays';

const empty = {
  message: 'No Attendance Found!',
  icon: noAttendance,
  longMsg: 'What you are looking for has not been added yet, so please check back soon',
};

/** The employee's own attendance, a month at a time, and the way to the clock-in. */
export default function StaffMyAttendance({navigation}: ScreenProps<'StaffMyAttendance'>) {
  const employeeData = useEmployee();
  const today = useToday();
  const [picked, setMonth] = useState<Dayjs>();
  const month = picked ?? today.startOf('month');
  const first = month.format('[01]-MM-YYYY');
  const {data, ...load} = useLoad(() => fetchAttendanceDetails(first), [first]);
  useReturn(() => void load.reload({isQuiet: true}));
  const openDay = ({number, day}: ReturnType<typeof daysOf>[number]) =>
    navigation.navigate('MyAttendanceDetailScreen', {
      data: day,
      employeeName: employeeData.name,
      employeeData,
      attendanceDate: `${month.format('YYYY-MM')}-${number}`,
    });
  return (
    <View style={globalStyles.page}>
      <BlueHeader heading="My Attendance" navigation={navigation} />
      <View style={styles.month}>
        <MonthHead
          onStep={by => setMonth(month.add(by, 'month'))}
          isOut={by => by > 0 && !month.isBefore(today, 'month')}
        >
          <Text accessibilityRole="header" style={texts.heading}>
            {month.format('MMMM, YYYY')}
          </Text>
        </MonthHead>
      </View>
      <ListBody
        {...load}
        busyTitle="Loading..."
        rows={data && daysOf(data)}
        head={
          <>
            <ClockInCard
              employee={employeeData}
              onClockIn={() => navigation.navigate('MarkGeoAttendance', {employeeData})}
            />
            {(data || load.busy) && <MonthCounters month={data} busy={load.busy} />}
          </>
        }
        renderRow={row => (
          <StaffDayRow
            date={month.date(row.number)}
            day={row.day}
            onPress={row.day.actual_status ? () => openDay(row) : undefined}
          />
        )}
        empty={empty}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  month: {paddingTop: 4, paddingHorizontal: 8, borderBottomWidth: 1, borderColor: Colors.line},
});
