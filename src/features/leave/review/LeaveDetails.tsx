import {useState} from 'react';

import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';

import {updatemyclassleave} from '../student/studentLeaveService';
import {useClassLeaves} from './leaveLists';
import {LeaveReview} from './LeaveReview';
import {LeaveTypesSheet} from './LeaveTypesSheet';
import {ofStudent} from './reviewedLeaves';
import {useDecision} from './useDecision';

/** A student's request, on which the class teacher decides. */
export default function LeaveDetails({navigation, route}: ScreenProps<'LeaveDetails'>) {
  const {item, comeFrom} = route.params;
  const {employeeId} = useEmployee();
  const {leave, decide} = useDecision({
    item,
    list: useClassLeaves(),
    send: (statusid, remarks) =>
      updatemyclassleave({employeeid: employeeId, remarks, statusid, id: item.id}),
    recorded: (_, status, approve_reject_remarks) => ({
      status,
      statusname: status,
      approve_reject_remarks,
    }),
  });
  const [isManaging, setIsManaging] = useState(false);
  return (
    <>
      <LeaveReview
        navigation={navigation}
        title={comeFrom}
        leave={ofStudent(leave)}
        placeholder="Enter Remark here..."
        send={decide}
        onApprove={comeFrom === 'Team Leave' ? () => setIsManaging(true) : undefined}
      />
      <LeaveTypesSheet isOpen={isManaging} onClose={() => setIsManaging(false)} />
    </>
  );
}
