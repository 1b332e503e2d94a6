/*
 * Loads the homework of one employee for the current academic year and shows it under a heading
 * with a filter button. The filter state lives here: the modal writes it and the list receives it,
 * so applying a filter changes what the list is given and not the request.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import {FilterButtonView} from '@/components/forms/FilterButtonView';
import {useLoad} from '@/components/states/useLoad';
import {useReloadOnReturn} from '@/components/states/useReturn';
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

import {AssignmentList, type AssignmentFilter} from './AssignmentList';
import {fetchHomeworkList} from './assignmentService';
import {TeacherHomeworkFilterModal} from './TeacherHomeworkFilterModal';

/** What the signed-in teacher has set. */
export default function TeacherHomeworkList({navigation}: ScreenProps<'TeacherHomeworkList'>) {
  const {currentacademicyearid: academicyearid, employeeId: employeeid} = useEmployee();
  // The array names the values the request is built from, so a new field in the body that can
  // change belongs there too. What remains beside `data` is the load state, which both the reload
  // hook and the list need.
  const {data, ...load} = useLoad(
    () => fetchHomeworkList({academicyearid, employeeid}),
    [academicyearid, employeeid],
  );
  useReloadOnReturn(load);
  // Undefined until the sheet is applied for the first time, even though the sheet already shows
  // its own opening marks.
  const [filter, setFilter] = useState<AssignmentFilter>();
  const [isFiltering, setIsFiltering] = useState(false);
  // The button and the sheet share this one function, so it flips the flag instead of setting it.
  const toggleFilter = () => setIsFiltering(!isFiltering);
  return (
    <View style={globalStyles.mainView}>
      <AssignmentList
        load={load}
        records={data?.data?.assignments}
        navigation={navigation}
        filter={filter}
        head={
          <View style={styles.line}>
            <Text accessibilityRole="header" style={[texts.heading, styles.heading]}>
              All Homework
            </Text>
            <FilterButtonView onPress={toggleFilter} />
          </View>
        }
      />
      <TeacherHomeworkFilterModal
        isModalVisible={isFiltering}
        toggleModal={toggleFilter}
        setFilter={setFilter}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', marginTop: 10, paddingHorizontal: 12},
  heading: {flex: 1, marginLeft: 4},
});
