/*
 * Loads the attendance rows of one day for the employee and lists them as cards under a month
 * heading and a strip of days. The chosen day goes through serverDay into useLoad, whose reply
 * feeds the list and, by dispatch, the attendenceAccess slice. Searching, sorting and filtering by
 * department work on the loaded rows alone: they set the view, and shownOf makes of rows and view
 * what ListBody gets. The month on show is kept apart from the chosen day, so leafing through the
 * months changes nothing that the request depends on.
 */
import type {Dayjs} from 'dayjs';
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import noData from '@/Assets/Images/CommonIcon/no_syllabus_found.png';
import headerPicture from '@/Assets/Images/staffAttendeceHeader.png';
import {FilterButtonView} from '@/components/forms/FilterButtonView';
import {ScreenHeader} from '@/components/headers/ScreenHeader';
import {SearchLine} from '@/components/headers/SearchLine';
import {DayStrip} from '@/components/lists/DayStrip';
import {ChoiceFilterSheet} from '@/components/popups/ChoiceFilterSheet';
import {MonthHead} from '@/components/popups/MonthHead';
import {ListBody} from '@/components/states/ListBody';
import {useLoad} from '@/components/states/useLoad';
import {serverDay} from '@/lib/dates';
import {monthOf} from '@/lib/stripDays';
import {returnTo} from '@/navigation/container';
import {useAppDispatch} from '@/Store/hooks';
import {useEmployee} from '@/Store/people';
import {attendenceAccess} from '@/Store/slices/attendenceAccess';
import {mostGrowth} from '@/styling/responsive';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

import {useChosenDay} from '../useChosenDay';
import {fetchAttendenceAccess} from './staffAttendanceService';
import {orders, shownOf, type StaffView} from './staffView';
import {StaffViewCard} from './StaffViewCard';

/**
 * Made once outside the component, so each render hands ListBody the same object.
 */
const empty = {
  imgSource: noData,
  heading: 'No Data Found',
  subheading: 'What you are looking for has not been added yet , so please check back soon',
  searchNotFoundPageStyle: {minHeight: 0, paddingVertical: 30},
} as const;

/** The attendance of all whom the employee may view, one day at a time. */
export default function TeacherAttendeceview() {
  const dispatch = useAppDispatch();
  const {employeeId, departmentlist} = useEmployee();
  const {day: chosen, choose} = useChosenDay();
  const [picked, setMonth] = useState<Dayjs>();
  // Follows the chosen day until the month is stepped, then stays where the steps left it. With 31
  // March chosen and one step forward, the strip shows April while the list keeps 31 March, whose
  // full date then stands above the rows. A day step to 1 April is open from there, since isOut
  // tests the target day against the month on show, not against the chosen day.
  const month = picked ?? chosen.startOf('month');
  const day = serverDay(chosen);
  // The request and its keys share employeeId and day, so whatever changes the question also
  // changes the keys. The day goes in twice because the service takes a todate and a fromdate: the
  // range is a single day.
  const {data, ...load} = useLoad(
    () => fetchAttendenceAccess(employeeId, day, day),
    [employeeId, day],
    reply => dispatch(attendenceAccess.actions.setattendenceAccessData(rowsOf(reply))),
  );
  // Rows before any view is applied; hasRows is taken from these, so a search that finds nothing
  // doesn't look like a day without rows.
  const rows = data ? rowsOf(data) : [];

  // Not reset when the day changes: a search, an order or a department carries over to the next
  // day's rows.
  const [view, setView] = useState<StaffView>({by: 'all'});
  // One value for three things, so at most one of them is open: a press on Sort By or Filter also
  // closes the search field.
  const [open, setOpen] = useState<'search' | 'order' | 'department'>();
  const close = () => setOpen(undefined);
  const order = view.by === 'order' && orders.find(({value}) => value === view.field);

  return (
    <View style={globalStyles.page}>
      <ScreenHeader
        source={headerPicture}
        text3="Staff Attendance"
        onPress={() => returnTo('Dashboard')}
      />
      <View style={styles.month}>
        <MonthHead onStep={by => setMonth(month.add(by, 'month'))}>
          <Text
            accessibilityRole="header"
            // It has no blank at which it could go on another line.
            maxFontSizeMultiplier={mostGrowth}
            style={texts.heading}
          >
            {month.format('MMMM,YYYY')}
          </Text>
        </MonthHead>
      </View>
      <View style={styles.days}>
        <MonthHead
          unit="day"
          onStep={by => choose(chosen.add(by, 'day'))}
          isOut={by => !chosen.add(by, 'day').isSame(month, 'month')}
        >
          <DayStrip days={monthOf(month)} chosen={chosen} onChoose={choose} />
        </MonthHead>
      </View>
      <ListBody
        {...load}
        sought={JSON.stringify([day, view])}
        rows={shownOf(rows, view)}
        hasRows={rows.length > 0}
        head={
          <>
            <SearchLine
              isOpen={open === 'search'}
              setIsOpen={isOpen => {
                setOpen(isOpen ? 'search' : undefined);
                // Only a search is dropped here. An order or a department survives opening and
                // closing the field, until the first typed text takes its place.
                if (view.by === 'search') {
                  setView({by: 'all'});
                }
              }}
              value={view.by === 'search' ? view.text : ''}
              onChangeText={text => setView({by: 'search', text})}
              placeholder="Search Here"
              autoFocus
            >
              <View style={styles.tools}>
                <FilterButtonView
                  filterText={order ? order.name : 'Sort By'}
                  onPress={() => setOpen('order')}
                />
                <FilterButtonView
                  filterText={view.by === 'department' ? view.name : 'Filter'}
                  onPress={() => setOpen('department')}
                />
              </View>
            </SearchLine>
            {!chosen.isSame(month, 'month') && (
              <Text style={styles.day}>{chosen.format('dddd, DD MMM, YYYY')}</Text>
            )}
          </>
        }
        renderRow={row => <StaffViewCard row={row} />}
        empty={empty}
      />
      <ChoiceFilterSheet
        title="Sort By"
        isModalVisible={open === 'order'}
        toggleModal={close}
        choices={orders}
        hasReset={false}
        setFilter={field => field && setView({by: 'order', field})}
      />
      <ChoiceFilterSheet
        title="Select Department"
        isModalVisible={open === 'department'}
        toggleModal={close}
        choices={(departmentlist ?? []).map(({name}) => ({name, value: name}))}
        setFilter={name => setView(name ? {by: 'department', name} : {by: 'all'})}
      />
    </View>
  );
}

/**
 * Serves both the store and the list, so both get the same rows, and a reply without the field
 * counts as an empty day. It may stand below the component because it is first called on render,
 * when the module has been evaluated.
 */
const rowsOf = (data: Awaited<ReturnType<typeof fetchAttendenceAccess>>) =>
  data.attendanceviewaccessdetailsdata ?? [];

const styles = StyleSheet.create({
  month: {paddingTop: 4, paddingHorizontal: 8},
  days: {borderBottomWidth: 10, borderColor: '#A3B6CC26'},
  tools: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    justifyContent: 'space-between',
    marginLeft: -5, // the button keeps a distance of its own
  },
  day: {...texts.heading, marginTop: 8, marginHorizontal: 16},
});
