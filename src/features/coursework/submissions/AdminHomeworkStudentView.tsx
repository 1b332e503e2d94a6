import {BlueHeader} from '@/components/headers/BlueHeader';
import {SampleNote} from '@/components/states/SampleNote';
import type {ScreenProps} from '@/navigation/params';

import {samplePupils} from './samplePupils';
import {SeenList} from './SeenList';

/** What the list of who has seen a homework looks like. */
export default function AdminHomeworkStudentView({
  navigation,
}: ScreenProps<'AdminHomeworkStudentView'>) {
  return (
    <SeenList
      header={
        <>
          <BlueHeader heading="Students View" navigation={navigation} />
          <SampleNote />
        </>
      }
      rows={samplePupils}
      unseenNote="Notify"
    />
  );
}
