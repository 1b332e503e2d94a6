import {Text} from 'react-native';

import type {ClassLeaveRecord, StaffLeaveRecord} from '@/contract/leave';
import {texts} from '@/styling/texts';

import {LeaveCard, LeaveReason} from '../LeaveCard';
import {ofColleague, ofStudent, type ReviewedLeave} from './reviewedLeaves';

const Item = ({leave, onPress}: {leave: ReviewedLeave; onPress: () => void}) => (
  <LeaveCard leave={leave} onPress={onPress}>
    <LeaveReason reason={leave.reason}>
      <Text numberOfLines={2} style={texts.fact}>
        {leave.reason}
      </Text>
    </LeaveReason>
  </LeaveCard>
);

type Props<Leave> = {item: Leave; onPress: () => void};

/** A student's request in the list of the class teacher. */
export const StudentLeaveItem = ({item, onPress}: Props<ClassLeaveRecord>) => (
  <Item leave={ofStudent(item)} onPress={onPress} />
);

/** A colleague's request in the list of who decides on it. */
export const TeamLeaveItem = ({item, onPress}: Props<StaffLeaveRecord>) => (
  <Item leave={ofColleague(item)} onPress={onPress} />
);
