import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';

import {approveStaffLeaves} from '../staffLeaveService';
import {LeaveReview} from './LeaveReview';
import {ofColleague} from './reviewedLeaves';

/** A colleague's request, on which the employee decides. */
export default function TeamLeaveDetails({navigation, route}: ScreenProps<'TeamLeaveDetails'>) {
  const {item, comeFrom} = route.params;
  const {employeeId} = useEmployee();
  return (
    <LeaveReview
      navigation={navigation}
      title={comeFrom}
      leave={ofColleague(item, 'Emp Id: ')}
      placeholder="Enter remark here..."
      send={(statusid, remarks) =>
        approveStaffLeaves({
          id: item.id,
          approvalleavetypeid: item.approveleavetypeid ?? '',
          statusid,
          remarks,
          employeeid: employeeId,
        })
      }
    />
  );
}
