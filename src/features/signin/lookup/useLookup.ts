import type {LookupReply} from '@/contract/school';
import type {AppNavigation} from '@/navigation/params';
import {useAppDispatch} from '@/Store/hooks';
import {addUserSchool} from '@/Store/slices/addUserSchool';
import {school} from '@/Store/slices/school';

import {findSchools, type Lookup} from './findSchools';

/** Where a found school is kept, and which screen follows on one or on many. */
const roads = {
  signIn: {slice: school.actions, one: 'LoginScreen', many: 'SelectBranch'},
  addProfile: {
    slice: addUserSchool.actions,
    one: 'UserManagementAddProfile',
    many: 'UserManagementSelectBranch',
  },
} as const;

/**
 * Looks schools up and opens what the answer leads to, but nothing over a page that was opened
 * meanwhile; the caller says why it led nowhere.
 */
export const useLookup = (road: keyof typeof roads, navigation: AppNavigation) => {
  const dispatch = useAppDispatch();
  const {slice, one, many} = roads[road];
  return async (ask: () => Promise<LookupReply | undefined>): Promise<Lookup> => {
    // Without a school, requests go to the server that knows all schools.
    dispatch(slice.clearSchoolData());
    dispatch(slice.setIsFetchingSchoolsLoading(true));
    const lookup = await findSchools(ask());
    dispatch(slice.setIsFetchingSchoolsLoading(false));
    if (!navigation.isFocused()) {
      return {found: 'tooLate'};
    }
    if (lookup.found === 'many') {
      dispatch(slice.setSchools(lookup.schools));
      navigation.navigate(many);
    } else if (lookup.found === 'one') {
      dispatch(slice.setSelectedSchool(lookup.school));
      navigation.navigate(one);
    }
    return lookup;
  };
};
