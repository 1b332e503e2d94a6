/*
 * Shows the homework for the subject and section that the route names, the last step down from
 * classes through subjects. The ids come from the class entry handed along by the earlier screens,
 * and `fromAdmin` tells the shared list whose records it gets.
 */
import {useLoad} from '@/components/states/useLoad';
import {useReloadOnReturn} from '@/components/states/useReturn';
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';

import {AssignmentList} from '../assignments/AssignmentList';
import {fetchHomeworkList} from './adminHomeworkService';

/** The homework of one subject in a section, for administrators. */
export default function HomeworkListScreen({navigation, route}: ScreenProps<'HomeworkListScreen'>) {
  const {subjectid, ClassObj} = route.params;
  const {classid, sectionid} = ClassObj;
  const {currentacademicyearid: academicyearid} = useEmployee();
  // `date` is fixed, so only the four values that can change stand in the array.
  const {data, ...load} = useLoad(
    () => fetchHomeworkList({academicyearid, date: '', sectionid, classid, subjectid}),
    [academicyearid, sectionid, classid, subjectid],
  );
  useReloadOnReturn(load);
  return (
    <AssignmentList
      fromAdmin
      load={load}
      records={data?.data?.[0]?.assignments}
      navigation={navigation}
    />
  );
}
