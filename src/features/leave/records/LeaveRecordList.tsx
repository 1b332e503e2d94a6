import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import sortIcon from '@/Assets/Images/CommonIcon/sort_by_icon.png';
import {ChoiceField} from '@/components/forms/ChoiceField';
import {PictureButton} from '@/components/forms/PictureButton';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {ListCard} from '@/components/lists/ListCard';
import {StatusChip} from '@/components/lists/StatusChip';
import {FilterSheet} from '@/components/popups/FilterSheet';
import {ListBody} from '@/components/states/ListBody';
import {useLoad} from '@/components/states/useLoad';
import type {LeaveRecordEntry} from '@/contract/leave';
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors} from '@/styling/variables';

import {coloursOf, filterRecords, statusChoices, type RecordFilter} from './leaveRecords';
import {allStaffLeaveRecord} from './leaveRecordService';

const RecordCard = ({record, onPress}: {record: LeaveRecordEntry; onPress: () => void}) => (
  <ListCard onPress={onPress}>
    <View style={[styles.line, useLargeLetters() && styles.column]}>
      <Text numberOfLines={1} style={styles.name}>
        {record.employee_name}
      </Text>
      {record.status && <StatusChip text={record.status} colours={coloursOf(record.status)} />}
    </View>
    <View style={styles.days}>
      <Text style={texts.value}>{`${record.fromdate ?? ''} -`}</Text>
      <Text style={texts.value}>{record.todate}</Text>
    </View>
    <Text numberOfLines={2} style={texts.detail}>
      Reason: {record.reason}
    </Text>
  </ListCard>
);

/** The leaves of all staff, for the administrator. */
export default function LeaveRecordList({navigation}: ScreenProps<'LeaveRecordList'>) {
  const {departmentlist} = useEmployee();
  const {data, ...load} = useLoad(allStaffLeaveRecord);
  const [isFiltering, setIsFiltering] = useState(false);
  const toggleFilter = () => setIsFiltering(!isFiltering);
  // What is chosen in the sheet counts from "Apply" on.
  const [chosen, setChosen] = useState<RecordFilter>({});
  const [filter, setFilter] = useState<RecordFilter>({});
  const reset = () => {
    setChosen({});
    setFilter({});
  };
  const records = data?.data?.leaves ?? [];
  return (
    <View style={globalStyles.page}>
      <BlueHeader heading="Leave Records" navigation={navigation} />
      <View style={[styles.line, styles.top]}>
        <Text accessibilityRole="header" style={[texts.heading, styles.title]}>
          Staff Leave Records
        </Text>
        <PictureButton name="Filter" source={sortIcon} onPress={toggleFilter} />
      </View>
      <ListBody
        {...load}
        busyTitle="Loading..."
        rows={filterRecords(records, filter)}
        hasRows={records.length > 0}
        sought={JSON.stringify(filter)}
        renderRow={item => (
          <RecordCard
            record={item}
            onPress={() => navigation.navigate('LeaveRecordDetails', {item})}
          />
        )}
        empty={{message: 'No Data Found'}}
      />
      <FilterSheet
        isModalVisible={isFiltering}
        toggleModal={toggleFilter}
        icon={sortIcon}
        onApply={() => setFilter(chosen)}
        onReset={reset}
      >
        <View style={styles.fields}>
          <ChoiceField
            label="Department"
            placeholder="Select Department"
            data={departmentlist}
            selectedValue={chosen.department}
            setSelectedValue={department => setChosen({...chosen, department})}
          />
          <ChoiceField
            label="Status"
            placeholder="Select Status"
            data={statusChoices(data)}
            selectedValue={chosen.status}
            setSelectedValue={status => setChosen({...chosen, status})}
          />
        </View>
      </FilterSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', gap: 12},
  top: {paddingTop: 16, paddingBottom: 4, paddingHorizontal: 16},
  title: {flex: 1},
  days: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 4}, // no line ends within a day
  column: {flexDirection: 'column', alignItems: 'flex-start', gap: 4},
  name: {...texts.name, flexGrow: 1, flexShrink: 1, color: Colors.primaryText},
  fields: {gap: 22, paddingTop: 12},
});
