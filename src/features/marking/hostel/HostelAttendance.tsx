/*
 * Lists the hostel records of one day, with status counts that arrive later than the list. Each
 * list reply starts the rosters loading, and every card looks up its own by record. Pressing a
 * card fetches that record's students and opens GroupHostelAttendance with them; the floating
 * button leads to CreateHostelAttendance instead. Coming back reloads the list when something was
 * sent or a load had failed.
 */
import {StyleSheet, Text, View} from 'react-native';

import plusIcon from '@/Assets/Images/plus-white-icon.png';
import noRecords from '@/Assets/Images/searchNotFound.png';
import {FloatingButton, roomForButton} from '@/components/forms/FloatingButton';
import {useSending} from '@/components/forms/useSending';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {MonthHead} from '@/components/popups/MonthHead';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {ListBody} from '@/components/states/ListBody';
import {LoadingModal} from '@/components/states/LoadingModal';
import {useLoad, type Reload} from '@/components/states/useLoad';
import {useReturn} from '@/components/states/useReturn';
import type {HostelAttendanceDayRecord} from '@/contract/marking';
import {serverDay} from '@/lib/dates';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

import {TimedHeads} from '../TimedCard';
import {useChosenDay} from '../useChosenDay';
import {HostelRecordCard, nameIn} from './HostelRecordCard';
import {hostelStudentAttendanceData, recordOn, studentsOf} from './hostelService';
import {useHostelMaster} from './useHostelMaster';
import {useRosters} from './useRosters';

/** The hostel attendance of a day, and the way to a new record. */
export default function HostelAttendance({navigation}: ScreenProps<'HostelAttendance'>) {
  const {today, day, choose} = useChosenDay(true);
  // This text is part of the key under which useRosters files a roster. Loading and looking up
  // must both build the record from it with recordOn, or the cards would not find their counts.
  const date = serverDay(day);
  const {master, load: masterLoad} = useHostelMaster();
  const rosters = useRosters();
  // The list does not wait for the rosters: `void` lets them fill in one after the other while the
  // records already show. A reply without data counts as an empty day.
  const {data, ...load} = useLoad(
    () => hostelStudentAttendanceData({date}),
    [date],
    reply => void rosters.load((reply.data ?? []).map(record => recordOn(date, record))),
  );
  // The master data is fetched again only if it had failed, while the list is fetched each time.
  // The promise returned is the list's alone.
  const reload = (how?: Reload) => {
    if (masterLoad.failure) {
      void masterLoad.reload(how);
    }
    return load.reload(how);
  };
  // A plain step back after good loads costs no request. A failed load gets another try even if
  // nothing was sent.
  useReturn(wasSent => {
    if (wasSent || load.failure || masterLoad.failure) {
      void reload({isQuiet: true});
    }
  });

  // The students are asked for afresh on a press, because a card's roster may be undefined or
  // older than the last marks. The date travels in the result, so onSent opens the day that was
  // asked for even if another one has been chosen since.
  const opening = useSending(
    async (record: HostelAttendanceDayRecord) => ({
      record,
      date,
      students: await studentsOf(recordOn(date, record), 'view'),
    }),
    {
      // Whoever has gone back meanwhile waits for nothing.
      onRefused: reason => navigation.isFocused() && ShowAlert(reason),
      // Without master data nameIn gives undefined for the floor, and GroupHostelAttendance then
      // shows the hostel's name alone.
      onSent: ({record, date: createDate, students}) =>
        navigation.navigate('GroupHostelAttendance', {
          groupData: students,
          hostelName: record.hostel_name,
          floorName: nameIn(master?.hostel_floor_array, record.floorid),
          createDate,
          frequencyId: record.frequencyid,
          hostelID: record.hostel_id,
          floorId: record.floorid,
        }),
    },
  );

  // In ListBody, `reload` has to come after the spread of `load`: it replaces the list's own
  // reload with the one that also retries the master data.
  return (
    <View style={globalStyles.page}>
      <BlueHeader heading="Hostel Attendance" navigation={navigation} />
      <View style={styles.day}>
        <MonthHead
          unit="day"
          onStep={by => choose(day.add(by, 'day'))}
          isOut={by => by < 0 && !day.isAfter(today)}
        >
          <Text accessibilityRole="header" style={texts.heading}>
            {day.format('ddd | DD MMM, YYYY')}
          </Text>
        </MonthHead>
      </View>
      <TimedHeads name="Hostel" />
      <ListBody
        {...load}
        reload={reload}
        inPlace
        rows={data?.data}
        contentContainerStyle={roomForButton}
        renderRow={record => (
          <HostelRecordCard
            {...{record, master}}
            roster={rosters.rosterOf(recordOn(date, record))}
            onPress={() => void opening.run(record)}
          />
        )}
        empty={{
          imgSource: noRecords,
          heading: 'No Records Found!',
          searchNotFoundPageStyle: styles.empty,
        }}
      />
      <FloatingButton
        name="New hostel attendance"
        source={plusIcon}
        onPress={() => navigation.navigate('CreateHostelAttendance')}
      />
      <LoadingModal isModalVisible={opening.busy} canLeave />
    </View>
  );
}

const styles = StyleSheet.create({
  day: {paddingTop: 8, paddingHorizontal: 8},
  empty: {minHeight: 420},
});
