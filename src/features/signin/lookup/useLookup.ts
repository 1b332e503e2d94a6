import type {LookupReply} from '@/contract/school';
import type {AppNavigation} from '@/navigation/params';
import {showToast} from '@/platform/toast';
import {useAppDispatch} from '@/Store/hooks';
import {school} from '@/Store/slices/school';

import {findSchools} from './findSchools';

const {clearSchoolData, setIsFetchingSchoolsLoading, setSchools, setSelectedSchool} = school.actions;

/** Looks schools up for the sign-in and opens what the answer leads to. */
export const useLookup = (navigation: AppNavigation, failure: string) => {
  const dispatch = useAppDispatch();
  return async (ask: () => Promise<LookupReply | undefined>) => {
    // Without a school, requests go to the server that knows all schools.
    dispatch(clearSchoolData());
    dispatch(setIsFetchingSchoolsLoading(true));
    const lookup = await findSchools(ask());
    dispatch(setIsFetchingSchoolsLoading(false));
    if (lookup.found === 'many') {
      dispatch(setSchools(lookup.schools));
      navigation.navigate('SelectBranch');
    } else if (lookup.found === 'one') {
      dispatch(setSelectedSchool(lookup.school));
      navigation.navigate('LoginScreen');
    } else {
      showToast({text: failure, kind: 'danger'});
    }
    return lookup.found;
  };
};
