import {SampleNote} from '@/components/states/SampleNote';
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';

import {samplePupils} from './samplePupils';
import {SubmissionList} from './SubmissionList';

const rows = samplePupils.slice(0, 7);

/** What the list of who has answered a homework looks like; its pupils lead to no answer. */
export default function AdminStudentHomeworkStatus({
  navigation,
}: ScreenProps<'AdminStudentHomeworkStatus'>) {
  const {currentacademicyearid: Academicyearid} = useEmployee();
  return (
    <SubmissionList
      onBack={() => navigation.goBack()}
      rows={rows}
      onOpen={({studentid: StudentId}) =>
        navigation.navigate('HomeworkSubmit', {navigateData: {StudentId, Academicyearid}})
      }
      note={<SampleNote />}
    />
  );
}
