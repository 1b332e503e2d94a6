import {useState} from 'react';

import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';

import {updatemyclassleave} from '../student/studentLeaveService';
import {LeaveReview} from './LeaveReview';
import {LeaveTypesSheet} from './LeaveTypesSheet';
import {ofStudent} from './reviewedLeaves';

/** A student's request, on which the class teacher decides. */
export default function LeaveDetails({navigation, route}: ScreenProps<'LeaveDetails'>) {
  const {item, comeFrom} = route.params;
  const {employeeId} = useEmployee();
  const [isManaging, setIsManaging] = useState(false);
  return (
    <>
      <LeaveReview
        navigation={navigation}
        title={comeFrom}
        leave={ofStudent(item)}
        placeholder="Enter Remark here..."
        send={(statusid, remarks) =>
          updatemyclassleave({employeeid: employeeId, remarks, statusid, id: item.id})
        }
        onApprove={comeFrom === 'Team Leave' ? () => setIsManaging(true) : undefined}
      />
      <LeaveTypesSheet isOpen={isManaging} onClose={() => setIsManaging(false)} />
    </>
  );
}
