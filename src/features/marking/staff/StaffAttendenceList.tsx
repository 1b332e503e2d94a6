import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import noData from '@/Assets/Images/CommonIcon/no_syllabus_found.png';
import headerPicture from '@/Assets/Images/staffAttendeceHeader.png';
import {ChoiceField} from '@/components/forms/ChoiceField';
import {DayField} from '@/components/forms/DayField';
import {FieldPair} from '@/components/forms/FieldPair';
import {CollapsibleList} from '@/components/headers/CollapsibleList';
import {ListCard} from '@/components/lists/ListCard';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {TabRow} from '@/components/lists/TabRow';
import {useLoad} from '@/components/states/useLoad';
import type {Choice} from '@/contract/common';
import type {EmployeeAttendanceRow} from '@/contract/staffAttendance';
import {parseDay, serverDay} from '@/lib/dates';
import type {ScreenProps} from '@/navigation/params';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {useChosenDay} from '../useChosenDay';
import {DepartmentReport} from './DepartmentReport';
import {InAndOut} from './InAndOut';
import {staffAttendanceList} from './staffAttendanceService';

const EmployeeCard = ({row}: {row: EmployeeAttendanceRow}) => (
  <ListCard isRow>
    <ProfileImageView imageHeight={40} imageWidth={40} />
    <View style={styles.texts}>
      <Text style={styles.name}>{row.name}</Text>
      <InAndOut
        from={row.intime}
        to={row.outtime}
        names={['In Time:', 'Out Time:']}
        missing="N/A"
      />
    </View>
  </ListCard>
);

/** For administrators: when the staff came and went on a day, and their attendance by department. */
export default function StaffAttendenceList({navigation}: ScreenProps<'StaffAttendenceList'>) {
  const {day: chosen, choose} = useChosenDay();
  const day = serverDay(chosen);
  const [tab, setTab] = useState(0);
  const [department, setDepartment] = useState<Choice>();
  const {data, ...load} = useLoad(() => staffAttendanceList(day), [day]);
  const rows = data?.employeeAttendanceArray ?? [];
  const departments = (data?.department_data_array ?? []).map(
    ({id, department_name: name = ''}) => ({id, name}),
  );
  const isList = tab === 0;
  return (
    <CollapsibleList
      source={headerPicture}
      text3="Staff Attendance"
      onPress={navigation.goBack}
      {...(isList && load)}
      rows={
        isList
          ? rows.filter(({departmentname}) => !department || departmentname === department.name)
          : []
      }
      hasRows={!isList || rows.length > 0}
      head={
        <>
          <TabRow tabs={['Attendance', 'Department Wise']} selected={tab} onSelect={setTab} />
          {isList ? (
            <>
              <View style={styles.fields}>
                <FieldPair>
                  <ChoiceField
                    label="Department"
                    data={departments}
                    load={load}
                    selectedValue={department ?? {name: 'All'}}
                    setSelectedValue={setDepartment}
                  />
                  <DayField
                    label="Date"
                    pattern="DD MMM YYYY"
                    selectedValue={day}
                    setSelectedValue={next => choose(parseDay(next)!)}
                  />
                </FieldPair>
              </View>
              <Text accessibilityRole="header" style={styles.heading}>
                Staff Attendance List
              </Text>
            </>
          ) : (
            <DepartmentReport />
          )}
        </>
      }
      renderRow={row => <EmployeeCard row={row} />}
      empty={isList ? {imgSource: noData, heading: 'No Data Found'} : undefined}
    />
  );
}

const styles = StyleSheet.create({
  texts: {flex: 1, gap: 4},
  name: {...texts.name, color: Colors.primaryText},
  fields: {paddingTop: 24, paddingHorizontal: 16},
  heading: {...texts.heading, marginTop: 16, marginHorizontal: 16},
});
