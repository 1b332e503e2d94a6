import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import plusIcon from '@/Assets/Images/plus-white-icon.png';
import noRecords from '@/Assets/Images/searchNotFound.png';
import {FloatingButton, roomForButton} from '@/components/forms/FloatingButton';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {TabRow} from '@/components/lists/TabRow';
import {DatePopup} from '@/components/popups/DatePopup';
import {ListBody} from '@/components/states/ListBody';
import {useLoad} from '@/components/states/useLoad';
import {useReturn} from '@/components/states/useReturn';
import {IconText} from '@/components/text/IconText';
import {serverDay} from '@/lib/dates';
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

import {TimedHeads} from '../TimedCard';
import {useChosenDay} from '../useChosenDay';
import {attendanceApi} from './attendanceMarkingService';
import {PeriodSheet} from './PeriodSheet';
import {SummaryCard} from './SummaryCard';
import {usePeriodChoice} from './usePeriodChoice';

const tabs = [
  {mode: 'd_wise', name: 'Day Wise', head: 'Class', list: 'student_attendance_detail'},
  {mode: 's_wise', name: 'Subject Wise', head: 'Subject', list: 'subject_period_array'},
  {mode: 'g_wise', name: 'Group Wise', head: 'Group', list: 'group_period_array'},
] as const;
const tabNames = tabs.map(({name}) => name);

/** What a teacher has marked on a day, and the way to the rosters. */
export default function StudentAttendance({navigation}: ScreenProps<'StudentAttendance'>) {
  const {employeeId, student_status_array: statusArray} = useEmployee();
  const {day, choose: setDay} = useChosenDay();
  const date = serverDay(day);
  const [isPickingDay, setIsPickingDay] = useState(false);
  const [tab, setTab] = useState(0);
  const {mode, head, list} = tabs[tab]!;
  const {data, ...load} = useLoad(() => attendanceApi(employeeId, date, mode), [date, mode]);
  // Whoever comes back has as a rule marked a class.
  useReturn(() => void load.reload({isQuiet: true}));

  const [isChoosing, setIsChoosing] = useState(false);
  const choice = usePeriodChoice(isChoosing);

  return (
    <View style={globalStyles.page}>
      <BlueHeader heading="Student Attendance" navigation={navigation} />
      <IconText
        icon={calendarIcon}
        size={20}
        textStyle={texts.heading}
        onPress={() => setIsPickingDay(true)}
        style={styles.day}
      >
        {day.format('ddd[, | ]DD MMM,YYYY')}
      </IconText>
      <TabRow
        tabs={tabNames}
        selected={tab}
        onSelect={next => (next === tab ? void load.reload() : setTab(next))}
      />
      <Text accessibilityRole="header" style={styles.heading}>
        Completed
      </Text>
      <TimedHeads name={head} />
      <ListBody
        {...load}
        busyTitle="Refreshing"
        inPlace
        rows={data?.data?.[list]}
        contentContainerStyle={roomForButton}
        renderRow={(card, index) => (
          <SummaryCard
            {...{card, mode, index}}
            onPress={() => {
              if (mode === 'd_wise') {
                navigation.navigate('TeacherMarkAttandance', {
                  type: mode,
                  date,
                  statusArray,
                  attendenceData: card,
                });
              } else {
                choice.chooseAsOn(card, mode, date);
                setIsChoosing(true);
              }
            }}
          />
        )}
        empty={{
          imgSource: noRecords,
          heading: 'No Records Found!',
          searchNotFoundPageStyle: styles.empty,
        }}
      />
      {mode !== 'd_wise' && (
        <>
          <FloatingButton
            name="Mark attendance"
            source={plusIcon}
            onPress={() => setIsChoosing(true)}
          />
          <PeriodSheet
            isOpen={isChoosing}
            onClose={() => setIsChoosing(false)}
            mode={mode}
            choice={choice}
            onRoster={({query, students}) => {
              setIsChoosing(false);
              navigation.navigate('TeacherMarkAttandance', {
                type: mode,
                date: query.date,
                statusArray,
                attendenceData: students,
                parameters: query,
                selectedSectionId: choice.section?.id,
              });
            }}
          />
        </>
      )}
      <DatePopup
        visible={isPickingDay}
        date={day}
        onDay={picked => {
          setIsPickingDay(false);
          setDay(picked);
        }}
        onClose={() => setIsPickingDay(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  day: {alignSelf: 'center', flexShrink: 0, marginVertical: 6, paddingLeft: 20},
  heading: {...texts.heading, paddingTop: 12, paddingHorizontal: 16},
  empty: {minHeight: 420},
});
