import {present} from '@/components/states/present';
import type {ScreenProps} from '@/navigation/params';
import {useAppDispatch, useAppSelector} from '@/Store/hooks';
import {useEmployee} from '@/Store/people';
import {studentLeave} from '@/Store/slices/studentLeave';

import {getStudentLeaves} from '../student/studentLeaveService';
import {StudentLeaveItem} from './LeaveItems';
import {LeaveReviewList} from './LeaveReviewList';

const {setLeaveArrayIntoDB, setStatusArrayIntoDB, setMessageIntoDB} = studentLeave.actions;

/** The requests of the students whose class teacher the employee is. */
export default function StudentLeaves({navigation}: ScreenProps<'StudentLeaves'>) {
  const {employeeId, currentacademicyearid} = useEmployee();
  const {message, status_array} = useAppSelector(state => state.studentLeave);
  const dispatch = useAppDispatch();
  return (
    <LeaveReviewList
      navigation={navigation}
      title="Student Leaves"
      heading={message}
      list={{
        request: () =>
          getStudentLeaves({employeeid: employeeId, academicyearid: currentacademicyearid}),
        rowsOf: reply => reply.data?.student_leave_array ?? [],
        stored: state => state.studentLeave.student_leave_array,
        store: setLeaveArrayIntoDB,
        onReply: reply => {
          dispatch(setStatusArrayIntoDB(reply.data?.status_array ?? []));
          dispatch(setMessageIntoDB(reply.message ?? ''));
        },
      }}
      statuses={present(status_array)}
      hasStatus={(leave, {name}) => leave?.status === name}
      none="Student Leaves Not Found!"
      renderRow={item => (
        <StudentLeaveItem
          item={item}
          onPress={() => navigation.navigate('LeaveDetails', {item, comeFrom: 'Student Leave'})}
        />
      )}
    />
  );
}
