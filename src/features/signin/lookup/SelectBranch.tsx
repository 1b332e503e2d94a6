import type {ScreenProps} from '@/navigation/params';
import {useAppDispatch, useAppSelector} from '@/Store/hooks';
import {school} from '@/Store/slices/school';

import {BranchPage} from './BranchPage';

/** Which branch the user signs in to. */
export default function SelectBranch({navigation}: ScreenProps<'SelectBranch'>) {
  const dispatch = useAppDispatch();
  const {schoolList, selectedSchool} = useAppSelector(state => state.school);
  return (
    <BranchPage
      heading="Select Your Branch *"
      schools={schoolList}
      selected={selectedSchool}
      onSelect={branch => dispatch(school.actions.setSelectedSchool(branch))}
      onProceed={() => navigation.navigate('LoginScreen')}
    />
  );
}
