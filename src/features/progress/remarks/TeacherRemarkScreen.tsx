import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import {FilterButtonView} from '@/components/forms/FilterButtonView';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {useStoredList} from '@/components/states/useStoredList';
import type {ScreenProps} from '@/navigation/params';
import {teacherRemarks} from '@/Store/recorded';
import {remarks} from '@/Store/slices/remarks';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

import {RemarkList, type RemarkKind} from './RemarkList';
import {teacherRemarksList} from './remarkService';

/** The remarks that the signed-in teacher wrote. */
export default function TeacherRemarkScreen({navigation}: ScreenProps<'TeacherRemarkScreen'>) {
  const [isFiltering, setIsFiltering] = useState(false);
  const [kind, setKind] = useState<RemarkKind>('');
  const toggleFilter = () => setIsFiltering(!isFiltering);
  const load = useStoredList({
    request: teacherRemarksList,
    rowsOf: reply => reply.data?.teacherdailyremarks ?? [],
    stored: teacherRemarks,
    store: remarks.actions.setTeacherRemarks,
  });
  return (
    <View style={globalStyles.page}>
      <BlueHeader heading="Teacher Remarks" navigation={navigation} />
      <View style={styles.top}>
        <Text style={texts.heading}>Remarks List</Text>
        <FilterButtonView filterText={kind || 'Sort by'} onPress={toggleFilter} />
      </View>
      <RemarkList
        {...load}
        look="staff"
        isFiltering={isFiltering}
        toggleFilter={toggleFilter}
        onKind={setKind}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingTop: 12,
  },
});
