import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';

import {approveStaffLeaves} from '../staffLeaveService';
import {useTeamLeaves} from './leaveLists';
import {LeaveReview} from './LeaveReview';
import {ofColleague} from './reviewedLeaves';
import {useDecision} from './useDecision';

/** A colleague's request, on which the employee decides. */
export default function TeamLeaveDetails({navigation, route}: ScreenProps<'TeamLeaveDetails'>) {
  const {item, comeFrom} = route.params;
  const {employeeId} = useEmployee();
  const {leave, decide} = useDecision({
    item,
    list: useTeamLeaves(),
    send: (statusid, remarks) =>
      approveStaffLeaves({
        id: item.id,
        approvalleavetypeid: item.approveleavetypeid ?? '',
        statusid,
        remarks,
        employeeid: employeeId,
      }),
    recorded: (statusid, statusname, remarks) => ({
      statusid,
      statusname,
      Leave_Cancel_Reason: remarks,
    }),
  });
  return (
    <LeaveReview
      navigation={navigation}
      title={comeFrom}
      leave={ofColleague(leave, 'Emp Id: ')}
      placeholder="Enter remark here..."
      send={decide}
    />
  );
}
