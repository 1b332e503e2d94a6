/*
 * Asks the student to confirm that a leave request is to be taken back, then hands the deletion to
 * `useWithdrawal`. That hook calls `drop` when the reply does not refuse and `reload` in either
 * case. In LeaveMainScreen `drop` also clears the chosen request, which unmounts this dialog.
 * After a refusal the dialog stays open and shows the reason, so the student can try again or
 * cancel.
 */
import {Image, ScrollView, StyleSheet, Text, View} from 'react-native';

import deleteIcon from '@/Assets/Images/DeleteUser/deleteUserIcon.png';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {BottomModal} from '@/components/popups/BottomModal';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {LiveText} from '@/components/text/LiveText';
import type {Id} from '@/contract/common';
import type {StudentLeaveRecord} from '@/contract/leave';
import {buttonColours} from '@/styling/colours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {useWithdrawal} from '../useWithdrawal';
import {isNew} from './leaveFacts';
import {deleteLeaves, fetchLeaves} from './studentLeaveService';

type Props = {
  /** as the list has it now */
  leave: StudentLeaveRecord;
  /**
   * Runs on "No, Cancel" and when the modal itself is dismissed. It is not called after a
   * deletion: closing is then up to `drop`.
   */
  onClose: () => void;
  drop: (id: Id) => void;
  reload: () => void;
};

/** Asks before a request for leave is taken back. Render it only while it is open. */
export const DeleteLeaveDialog = ({leave, onClose, drop, reload}: Props) => {
  const {run, busy, refusal} = useWithdrawal({
    send: deleteLeaves,
    // Gives the rows alone, without the counts that come with them, or undefined when the reply
    // carries no data.
    load: async () => (await fetchLeaves()).data?.student_leave_array,
    drop,
    reload,
  });
  // Sends only while the status is still "New"; otherwise it just shows the alert. `leave` follows
  // the list, so a request that a reload turned into "Approved" while the dialog stood open is
  // caught at the press.
  const remove = () =>
    isNew(leave) ? void run(leave.id) : ShowAlert("can't delete leave after approval");
  return (
    <BottomModal isModalVisible toggleModal={onClose} label="Delete leave">
      <ScrollView style={styles.box} contentContainerStyle={styles.content}>
        <Image source={deleteIcon} resizeMode="contain" style={styles.icon} />
        <Text accessibilityRole="header" style={[texts.heading, styles.middle]}>
          Are you sure delete this file?
        </Text>
        <Text style={[texts.detail, styles.middle]}>
          {"If you delete the file you can't recover it."}
        </Text>
        {refusal && <LiveText style={[texts.error, styles.middle]}>{refusal.text}</LiveText>}
        <View style={styles.buttons}>
          <PrimaryButton
            buttonTitle="No, Cancel"
            disabled={busy}
            onPress={onClose}
            buttonStyle={[styles.button, styles.cancel]}
            buttonTextStyle={styles.cancelText}
          />
          <PrimaryButton
            buttonTitle={busy ? 'Deleting...' : 'Delete'}
            disabled={busy}
            onPress={remove}
            buttonStyle={[styles.button, styles.delete]}
          />
        </View>
      </ScrollView>
    </BottomModal>
  );
};

/**
 * `flexGrow: 0` keeps the scroll view as tall as its text, since a ScrollView otherwise grows to
 * fill the room it is given.
 */
const styles = StyleSheet.create({
  box: {flexGrow: 0, marginHorizontal: 20, borderRadius: 12, backgroundColor: Colors.white},
  content: {alignItems: 'center', gap: 10, padding: 24},
  icon: {width: 56, height: 56},
  middle: {textAlign: 'center'},
  buttons: {flexDirection: 'row', gap: 15, alignSelf: 'stretch', marginTop: 12},
  button: {flex: 1, minHeight: 44, paddingHorizontal: 10},
  cancel: {backgroundColor: buttonColours.grey},
  cancelText: {color: Colors.quietText},
  delete: {backgroundColor: Colors.errorText},
});
