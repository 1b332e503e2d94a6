import {View} from 'react-native';

import {ActionHeader} from '@/components/headers/ActionHeader';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useLoad} from '@/components/states/useLoad';
import type {ScreenProps} from '@/navigation/params';
import {useAppDispatch, useAppSelector} from '@/Store/hooks';
import {studentTimeTable} from '@/Store/slices/studentTimeTable';
import {globalStyles} from '@/styling/shared';

import {fetchStudentTimeTable} from './timetableService';
import {TimetableView} from './TimetableView';

/** The student's week of lessons, also without a connection. */
export default function TimeTable({navigation}: ScreenProps<'TimeTable'>) {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(state => state.studentTimeTable.studentTimeTable);
  const {busy, failure, reload} = useLoad(fetchStudentTimeTable, [], reply =>
    dispatch(studentTimeTable.actions.setStudentTimeTable(reply.data?.timetable_list ?? [])),
  );
  return (
    <View style={globalStyles.page}>
      <ActionHeader heading={useFeatureTitle('timetable')} navigation={navigation} />
      <TimetableView {...{busy, failure, reload}} timetable={stored} variant="student" />
    </View>
  );
}
