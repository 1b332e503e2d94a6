/*
 * Shows employees the events of one month, with a search field and a choice of month in the head
 * of the list. The role decides which request useLoad sends, and the reply's events become entries
 * for EventCalendar. Nothing is kept in the store here, so without a reply the list of entries is
 * empty.
 */
import type {Dayjs} from 'dayjs';
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import {FilterButtonView} from '@/components/forms/FilterButtonView';
import {TextField} from '@/components/forms/TextField';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {MonthChoiceModal} from '@/components/popups/MonthChoiceModal';
import {useLoad} from '@/components/states/useLoad';
import {useIsUserTypeAdmin} from '@/components/text/userType';
import {useToday} from '@/components/text/useToday';
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

import {staffEntry} from './calendarEntries';
import {EventCalendar} from './EventCalendar';
import {fetchAdminEvents, fetchStaffEvents} from './eventService';

/** The calendar of staff and administrators. */
export default function TeacherCalendarView({navigation}: ScreenProps<'TeacherCalendarView'>) {
  const isAdmin = useIsUserTypeAdmin();
  const {currentacademicyearid, departmentid} = useEmployee();
  const today = useToday();
  const [picked, setMonth] = useState<Dayjs>();
  const month = picked ?? today;
  // The field for this text sits inside the list's own head, so followsSearch stays off: a scroll
  // to the results could carry the field away while someone types in it.
  const [search, setSearch] = useState('');
  const [isChoosing, setIsChoosing] = useState(false);
  const toggle = () => setIsChoosing(!isChoosing);
  const date = month.format('D-M-YYYY');
  // The role and both ids are in the key beside the month, as each of them can change what is
  // asked for.
  const {data, ...load} = useLoad(
    () =>
      isAdmin
        ? fetchAdminEvents(currentacademicyearid, date)
        : fetchStaffEvents(departmentid, date),
    [month.format('YYYY-MM'), isAdmin, currentacademicyearid, departmentid],
  );
  // Here chosen counts from 1, while month() counts from 0; without an argument it is the month
  // shown. The popup is open when this runs, so toggle closes it. Choosing the month already shown
  // leaves the load's key as it was, hence the explicit reload.
  const apply = (chosen = month.month() + 1) => {
    toggle();
    if (chosen === month.month() + 1) {
      void load.reload();
    } else {
      // Stays within the calendar year shown: from May 2024, where month() is 4, an 8 adds 8 - 1 -
      // 4 = 3 months and gives August 2024, and a 2 takes away 3 and gives February 2024.
      setMonth(month.add(chosen - 1 - month.month(), 'month'));
    }
  };
  return (
    <View style={globalStyles.page}>
      <BlueHeader heading="Calendar" navigation={navigation} />
      <EventCalendar
        {...load}
        month={month}
        entries={(data?.data?.event_calendar_array ?? []).map(staffEntry)}
        search={search}
      >
        <View style={styles.top}>
          <TextField placeholder="Search Here" value={search} onChangeText={setSearch} />
          <View style={styles.month}>
            <Text accessibilityRole="header" style={texts.heading}>
              {month.format('MMMM, YYYY').toUpperCase()}
            </Text>
            <FilterButtonView onPress={toggle} />
          </View>
        </View>
      </EventCalendar>
      <MonthChoiceModal
        isModalVisible={isChoosing}
        toggleModal={toggle}
        applied={month.month() + 1}
        onSelect={apply}
        onReset={() => undefined}
        selectTitle="Apply"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  top: {gap: 10, marginTop: 14, marginHorizontal: 16},
  month: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
});
