import {sameId} from '@/lib/sameId';
import type {ScreenProps} from '@/navigation/params';

import {TeamLeaveItem} from './LeaveItems';
import {useTeamLeaves} from './leaveLists';
import {LeaveReviewList} from './LeaveReviewList';

const statuses = [
  {id: 1, name: 'New'},
  {id: 2, name: 'Approved'},
  {id: 3, name: 'Rejected'},
];

/** The requests of the colleagues on whose leave the employee decides. */
export default function TeamLeave({navigation, route}: ScreenProps<'TeamLeave'>) {
  const {comeFrom} = route.params ?? {};
  return (
    <LeaveReviewList
      navigation={navigation}
      title={comeFrom}
      heading={comeFrom}
      list={useTeamLeaves()}
      statuses={statuses}
      hasStatus={(leave, {id}) => sameId(leave.statusid, id)}
      none="Team Leaves Not Found!"
      renderRow={item => (
        <TeamLeaveItem
          item={item}
          onPress={() => navigation.navigate('TeamLeaveDetails', {item, comeFrom})}
        />
      )}
    />
  );
}
