import {useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';

import {BottomModal} from '@/components/popups/BottomModal';
import {HangingCard} from '@/components/popups/HangingCard';
import {PopupButtons} from '@/components/popups/PopupButtons';
import {SampleNote} from '@/components/states/SampleNote';
import {groundColours} from '@/styling/colours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {LeaveTypeItem, type LeaveTypeRow} from './LeaveTypeItem';

const types: LeaveTypeRow[] = [
  {leave_type: 'Casual Leave', due_leave: '05', apply_leave_no: 1},
  {leave_type: 'Paid Leave', due_leave: '12', apply_leave_no: 0},
  {leave_type: 'Sick Leave', due_leave: '08', apply_leave_no: 2},
  {leave_type: 'Unpaid Leave', due_leave: '10', apply_leave_no: 0},
];

type Props = {isOpen: boolean; onClose: () => void};

/** Shows how the days of a leave could be shared among its types. Nothing of it is sent yet. */
export const LeaveTypesSheet = ({isOpen, onClose}: Props) => {
  const [rows, setRows] = useState([...types, ...types]);
  const change = (place: number) => (apply_leave_no: number) =>
    setRows(rows.map((row, at) => (at === place ? {...row, apply_leave_no} : row)));
  return (
    <BottomModal isModalVisible={isOpen} toggleModal={onClose} label="Available Leaves & Manage">
      <HangingCard scrolls>
        <View style={styles.top}>
          <Text accessibilityRole="header" style={texts.heading}>
            Available Leaves & Manage
          </Text>
        </View>
        <SampleNote />
        <ScrollView contentContainerStyle={styles.side}>
          {rows.map((item, index) => (
            <LeaveTypeItem key={index} item={item} index={index} onPress={change(index)} />
          ))}
        </ScrollView>
        <View style={styles.foot}>
          <View style={styles.total}>
            <Text style={texts.name}>Total Apply Leave</Text>
            <Text style={texts.name}>03</Text>
          </View>
          <PopupButtons no="Cancel" onNo={onClose} yes="Apply" onYes={onClose} />
        </View>
      </HangingCard>
    </BottomModal>
  );
};

const styles = StyleSheet.create({
  top: {paddingVertical: 14, paddingHorizontal: 20, backgroundColor: groundColours.leaveHead},
  side: {paddingHorizontal: 20},
  foot: {gap: 14, padding: 20, borderTopWidth: 1, borderTopColor: Colors.line},
  total: {flexDirection: 'row', justifyContent: 'space-between'},
});
