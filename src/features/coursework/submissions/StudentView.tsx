import headerPicture from '@/Assets/Images/homeworkHeader.png';
import {ScreenHeader} from '@/components/headers/ScreenHeader';
import {useLoad} from '@/components/states/useLoad';
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';

import {SeenList} from './SeenList';
import {fetchSubjectHomeworkDetails} from './submissionService';

/** Who has seen a homework, and who has not. */
export default function StudentView({navigation, route}: ScreenProps<'StudentView'>) {
  const {assignmentTypeId} = route.params;
  const {currentacademicyearid} = useEmployee();
  const {data, ...load} = useLoad(
    () => fetchSubjectHomeworkDetails(assignmentTypeId, currentacademicyearid),
    [assignmentTypeId, currentacademicyearid],
  );
  return (
    <SeenList
      header={
        <ScreenHeader
          source={headerPicture}
          text3="Students View"
          onPress={() => navigation.goBack()}
        />
      }
      load={load}
      rows={data?.data?.homework_array ?? []}
    />
  );
}
