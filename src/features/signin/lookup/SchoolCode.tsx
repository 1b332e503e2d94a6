import {useEffect, useEffectEvent} from 'react';

import {useIsInFront} from '@/components/states/useIsInFront';
import type {ScreenProps} from '@/navigation/params';
import {showAlert} from '@/platform/alert';
import {handlePermissions} from '@/platform/permissions';
import {showToast} from '@/platform/toast';
import {buildSettings} from '@/settings';

import {LookupPage} from './LookupPage';
import {SchoolSplash} from './SchoolSplash';
import {fetchSchoolsByGroupid} from './schoolService';
import {useLookup} from './useLookup';

const failure = 'Something went wrong. Please try again after some time.!!';

/** The first page: asks for the school's code, or finds the school of a single-school build by itself. */
export default function SchoolCode({navigation}: ScreenProps<'SchoolCode'>) {
  const isInFront = useIsInFront();
  const lookUp = useLookup('signIn', navigation);
  const arrive = useEffectEvent(async () => {
    void handlePermissions();
    if (buildSettings.isPersonalApp) {
      const group = {school_group_id: buildSettings.schoolCode};
      const {found} = await lookUp(() => fetchSchoolsByGroupid(group));
      if (found === 'none') {
        showAlert({message: 'no school code found'});
      }
      if (found === 'failed' || found === 'none') {
        showToast({text: failure, kind: 'danger'});
      }
    }
  });
  useEffect(() => {
    if (isInFront) {
      void arrive();
    }
  }, [isInFront]);
  if (buildSettings.isPersonalApp) {
    return <SchoolSplash />;
  }
  return (
    <LookupPage
      isFirst
      navigation={navigation}
      title="Enter School Code"
      subTitle="Please, Enter a valid school code to access this application on your finger tip."
      label="School Code"
      placeholder="Enter school code here"
      rule={['Must be of atmost 25 characters', text => text.length <= 25]}
      failure={failure}
      elsewhere={{text: 'Don’t know the school code?', route: 'ERPLink'}}
    />
  );
}
