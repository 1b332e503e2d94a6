import {View} from 'react-native';

import plusIcon from '@/Assets/Images/plus-white-icon.png';
import {FloatingButton} from '@/components/forms/FloatingButton';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {TabPages} from '@/components/lists/TabPages';
import {useReloadOnReturn} from '@/components/states/useReturn';
import {useStoredList} from '@/components/states/useStoredList';
import type {ScreenProps} from '@/navigation/params';
import {partOf} from '@/services/http/partOf';
import {useEmployee} from '@/Store/people';
import {myleaves} from '@/Store/slices/myleaves';
import {globalStyles} from '@/styling/shared';

import {getStaffLeaveBalance, getStaffLeaves} from '../staffLeaveService';
import {balancesOf, leaveWindow} from '../staffLeaves';
import {LeaveBalances} from './LeaveBalances';
import {LeaveHistory} from './LeaveHistory';

/** How many days the employee has left of each type, and what became of each request. */
export default function MyLeave({navigation}: ScreenProps<'MyLeave'>) {
  const employee = useEmployee();
  const history = useStoredList({
    request: () => getStaffLeaves(leaveWindow(employee)),
    rowsOf: ({data}) => data && (data.leave_list ?? []),
    stored: state => state.myleaves.leaveHistory,
    store: myleaves.actions.setleaveHistory,
  });
  const balances = useStoredList({
    // What can't be read is a failure: it must not pass for an employee without any leave.
    request: () => partOf(getStaffLeaveBalance(), ({data}) => data && balancesOf(data)),
    rowsOf: types => types,
    stored: state => state.myleaves.leaveType,
    store: myleaves.actions.setleaveType,
  });
  useReloadOnReturn(history);
  useReloadOnReturn(balances);
  const refresh = () => {
    void history.reload({isQuiet: true});
    void balances.reload({isQuiet: true});
  };

  const apply = () => navigation.navigate('CreateLeave');
  return (
    <View style={globalStyles.page}>
      <BlueHeader heading="My Leaves" navigation={navigation} />
      <TabPages tabs={['Leave Balances', 'Leave History']}>
        <LeaveBalances load={balances} onApply={apply} />
        <LeaveHistory load={history} refresh={refresh} />
      </TabPages>
      <FloatingButton name="Apply for leave" source={plusIcon} onPress={apply} />
    </View>
  );
}
