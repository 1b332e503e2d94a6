/*
 * Loads the whole staff in one request and lists its departments, with the totals above them once
 * the reply is there. A tap on a department marks its row and hands the complete record, employees
 * included, to StaffList, which therefore needs no request of its own. The way back leads to the
 * Dashboard through returnTo, not to whichever screen came before.
 */
import {useState} from 'react';
import {Image, StyleSheet, Text, View} from 'react-native';

import headerPicture from '@/Assets/Images/staffDetailsAdmin.png';
import searchIcon from '@/Assets/Images/searchIcon.png';
import {CollapsibleList} from '@/components/headers/CollapsibleList';
import {CountTile} from '@/components/lists/CountTile';
import {ScannerCard} from '@/components/lists/ScannerCard';
import {useLoad} from '@/components/states/useLoad';
import {LabelValue} from '@/components/text/LabelValue';
import {returnTo} from '@/navigation/container';
import type {ScreenProps} from '@/navigation/params';
import {partOf} from '@/services/http/partOf';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {fetchStaffInfoDetails} from './staffDirectoryService';

/**
 * The service's filter type requires all four keys, so a filter that isn't wanted is sent as an
 * empty string.
 */
const wholeStaff = {departmentid: '', name: '', id: '', exclude_departments: ''};

/** For administrators: the departments with the number of their employees. */
export default function StaffDetails({navigation}: ScreenProps<'StaffDetails'>) {
  // The reply carries a list, and its first entry describes the school. Until that is there,
  // school is undefined: the totals stay away and rows is undefined. The rest of what useLoad
  // returns goes to the list as it is.
  const {data: school, ...load} = useLoad(() =>
    partOf(fetchStaffInfoDetails(wholeStaff), ({data}) => data?.[0]),
  );
  // The index of the row tapped last; -1 matches no row, so nothing is marked at first. It is also
  // passed as extraData, because a new mark leaves the rows array itself unchanged.
  const [opened, setOpened] = useState(-1);
  return (
    <CollapsibleList
      source={headerPicture}
      text3="Staff Details"
      onPress={() => returnTo('Dashboard')}
      {...load}
      rows={school?.departmentwise_array_list}
      head={
        <>
          <ScannerCard />
          <View style={styles.search}>
            <Text style={styles.placeholder}>Search here</Text>
            <Image source={searchIcon} style={styles.icon} />
          </View>
          {school && (
            <View style={styles.totals}>
              <LabelValue label="Departments:" value={school.total_number_of_deparment ?? 0} />
              <LabelValue label="Total Employee:" value={school.total_number_of_employee ?? 0} />
            </View>
          )}
        </>
      }
      renderRow={(department, index) => (
        <CountTile
          index={index}
          name={department.departmentname || 'NA'}
          count={department.employee_array?.length ?? 0}
          isMarked={index === opened}
          onPress={() => {
            setOpened(index);
            // The record travels as a route parameter, so StaffList shows the employees as they
            // were when this list was loaded.
            navigation.navigate('StaffList', {selectedDepartment: department});
          }}
        />
      )}
      extraData={opened}
      empty={{message: 'No Data Found'}}
    />
  );
}

const styles = StyleSheet.create({
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    marginTop: 12,
    marginHorizontal: 16,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.line,
  },
  placeholder: texts.label,
  icon: {width: 22, height: 22},
  totals: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 16,
    marginTop: 16,
    marginHorizontal: 16,
  },
});
