import {useEffect, useEffectEvent} from 'react';

import {useIsInFront} from '@/components/states/useIsInFront';
import type {ScreenProps} from '@/navigation/params';
import {showDialog} from '@/platform/alert';
import {handlePermissions} from '@/platform/permissions';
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
  const findOwnSchool = async () => {
    const group = {school_group_id: buildSettings.schoolCode};
    const {found} = await lookUp(() => fetchSchoolsByGroupid(group));
    if (found === 'failed' || found === 'none') {
      // The page has nothing else to press.
      showDialog({
        title: found === 'none' ? 'no school code found' : undefined,
        message: failure,
        buttons: [{text: 'Try Again', onPress: () => void findOwnSchool(), isAwaited: true}],
      });
    }
  };
  const arrive = useEffectEvent(() => {
    void handlePermissions();
    if (buildSettings.isPersonalApp) {
      void findOwnSchool();
    }
  });
  useEffect(() => {
    if (isInFront) {
      arrive();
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
