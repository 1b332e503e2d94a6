import {useStore} from 'react-redux';

import {saysYes, useSending} from '@/components/forms/useSending';
import {ShowAlert} from '@/components/popups/ShowAlert';
import type {Id} from '@/contract/common';
import {deleteOnce} from '@/lib/deleteOnce';
import {sameId} from '@/lib/sameId';
import {showDialog} from '@/platform/alert';
import {isOnline} from '@/platform/network';
import {teacherComplaints} from '@/Store/recorded';
import type {RootState} from '@/Store/reducer';
import {complaintData} from '@/Store/slices/complaintData';

import {complaintRows, deleteComplaintRegister} from './complaintService';

const notConnected = () => ShowAlert('Internet not Connected!!');

/** A step that needs the school: without a connection an alert says so in its place. */
export const whenOnline = async (step: () => void) =>
  (await isOnline()) ? step() : notConnected();

/** Asks, then deletes a complaint. It leaves the list once the school has said yes. */
export const useComplaintDeletion = (reload: () => unknown) => {
  const {dispatch, getState} = useStore<RootState>();
  const remove = async (id: Id) => {
    const reply = await deleteOnce(id, deleteComplaintRegister, complaintRows);
    if (saysYes(reply)) {
      const others = teacherComplaints(getState()).filter(one => !sameId(one?.id, id));
      dispatch(complaintData.actions.setTeacherComplaint(others));
    }
    // A list that was asked for earlier would bring it back; and somebody else may have been faster.
    void reload();
    return reply && {...reply, id};
  };
  const {run, busy} = useSending(remove, {
    isSent: saysYes,
    onSent: reply => ShowAlert(`${reply?.id} Item deleted Successfully!!`),
    onRefused: ShowAlert,
  });
  const ask = (id: Id) =>
    showDialog({
      message: 'Are you sure want to delete this Complaint ?',
      buttons: [
        {text: 'Cancel', style: 'cancel'},
        {text: 'OK', onPress: () => void run(id)},
      ],
    });
  return {ask, busy};
};
