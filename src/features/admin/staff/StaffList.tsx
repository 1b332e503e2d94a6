/*
 * Lists the employees of the department that was tapped in StaffDetails and narrows them while the
 * user types. The whole department arrives as a route parameter, so searching is a filter over
 * that array at each render and sends nothing. A tap on a person passes the employee's record on
 * to StaffDetailsScreen in the same way.
 */
import {StyleSheet, Text, View} from 'react-native';

import downIcon from '@/Assets/Images/CommonIcon/down_icon.png';
import headerPicture from '@/Assets/Images/staffDetailsAdmin.png';
import {CollapsibleList} from '@/components/headers/CollapsibleList';
import {SearchLine} from '@/components/headers/SearchLine';
import {useSearchLine} from '@/components/headers/useSearchLine';
import {PersonRow} from '@/components/lists/PersonRow';
import {IconText} from '@/components/text/IconText';
import {LabelValue} from '@/components/text/LabelValue';
import {matchesText} from '@/lib/matchesText';
import type {ScreenProps} from '@/navigation/params';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

/** The employees of one department. */
export default function StaffList({navigation, route}: ScreenProps<'StaffList'>) {
  // The record is used as it came from the list before, so its name may be empty, which the
  // heading shows as 'NA'.
  const {departmentname, employee_array} = route.params.selectedDepartment;
  // Keeps the unfiltered list apart from the rows: with 12 employees and a search that fits one, a
  // single row is left but the total still says 12. Its length also decides on the empty message,
  // which is given just when the department has employees and the search alone can have emptied
  // the list.
  const employees = employee_array ?? [];
  // The hook gives the text to search for and the props that tie SearchLine to it; both have to
  // come from the same call.
  const {search, line} = useSearchLine();
  return (
    <CollapsibleList
      source={headerPicture}
      text3="Staff Details"
      onPress={navigation.goBack}
      rows={employees.filter(employee =>
        matchesText(employee, ['name', 'employee_code', 'designation'], search),
      )}
      sought={search}
      head={
        <>
          <View style={styles.heading}>
            <Text accessibilityRole="header" style={texts.heading}>
              {departmentname || 'NA'}
            </Text>
            <LabelValue label="Total Employee:" value={employees.length} />
          </View>
          <SearchLine {...line} placeholder="Search Here" autoFocus>
            <View style={styles.sort}>
              <IconText icon={downIcon} textStyle={texts.fact} style={styles.reversed}>
                Sort By
              </IconText>
            </View>
          </SearchLine>
        </>
      }
      renderRow={employee => (
        <PersonRow
          name={employee.name || 'NA'}
          lines={[
            `Emp. No: ${employee.employee_code || 'NA'}`,
            `Desig: ${employee.designation || 'NA'}`,
          ]}
          onPress={() => navigation.navigate('StaffDetailsScreen', {staffDetail: employee})}
        />
      )}
      empty={employees.length ? {message: 'No Data Found'} : undefined}
    />
  );
}

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 16,
    marginTop: 16,
    marginHorizontal: 16,
  },
  sort: {
    justifyContent: 'center',
    minHeight: 40,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.line,
  },
  reversed: {flexDirection: 'row-reverse'},
});
