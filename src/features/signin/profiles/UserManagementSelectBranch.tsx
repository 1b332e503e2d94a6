import type {ScreenProps} from '@/navigation/params';
import {useAppDispatch, useAppSelector} from '@/Store/hooks';
import {addUserSchool} from '@/Store/slices/addUserSchool';

import {BranchPage} from '../lookup/BranchPage';

/** Which branch the profile to be added belongs to. */
export default function UserManagementSelectBranch({
  navigation,
}: ScreenProps<'UserManagementSelectBranch'>) {
  const dispatch = useAppDispatch();
  const {schoolList, selectedSchool} = useAppSelector(state => state.addUserSchool);
  return (
    <BranchPage
      heading="Select Your Branch"
      navigation={navigation}
      schools={schoolList}
      selected={selectedSchool}
      onSelect={branch => dispatch(addUserSchool.actions.setSelectedSchool(branch))}
      onProceed={() => navigation.navigate('UserManagementAddProfile')}
    />
  );
}
