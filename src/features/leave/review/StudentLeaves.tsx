import type {ScreenProps} from '@/navigation/params';
import {useAppSelector} from '@/Store/hooks';

import {StudentLeaveItem} from './LeaveItems';
import {useClassLeaves} from './leaveLists';
import {LeaveReviewList} from './LeaveReviewList';

/** The requests of the students whose class teacher the employee is. */
export default function StudentLeaves({navigation}: ScreenProps<'StudentLeaves'>) {
  const {message, status_array} = useAppSelector(state => state.studentLeave);
  return (
    <LeaveReviewList
      navigation={navigation}
      title="Student Leaves"
      heading={message}
      list={useClassLeaves()}
      statuses={status_array}
      hasStatus={(leave, {name}) => leave.status === name}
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
