import {useLoad} from '@/components/states/useLoad';
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';

import {SubmissionList} from './SubmissionList';
import {fetchSubjectHomeworkDetails} from './submissionService';

/** Who has answered a homework; an answer opens to be checked. */
export default function HomeworkStatus({navigation, route}: ScreenProps<'HomeworkStatus'>) {
  const {assignmentTypeId: AssignmentTypeId, data: homework} = route.params;
  const {currentacademicyearid: Academicyearid} = useEmployee();
  const {data, ...load} = useLoad(
    () => fetchSubjectHomeworkDetails(AssignmentTypeId, Academicyearid),
    [AssignmentTypeId, Academicyearid],
  );
  return (
    <SubmissionList
      onBack={() => navigation.goBack()}
      load={load}
      rows={data?.data?.homework_array ?? []}
      onOpen={({studentid: StudentId}) =>
        navigation.navigate('HomeworkSubmit', {
          navigateData: {AssignmentTypeId, StudentId, Academicyearid, data: homework},
        })
      }
    />
  );
}
