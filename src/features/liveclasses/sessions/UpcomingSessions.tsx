import {useState} from 'react';

import {ChoiceList} from '@/components/popups/ChoiceList';
import {ChoicePopup} from '@/components/popups/ChoicePopup';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {useLoad} from '@/components/states/useLoad';
import {useReloadOnReturn} from '@/components/states/useReturn';
import type {Id} from '@/contract/common';
import type {StaffSessionRecord} from '@/contract/liveclasses';
import {deleteOnce} from '@/lib/deleteOnce';
import {NotSent, reasonOf, wentWrong} from '@/lib/failureText';
import {showToast} from '@/platform/toast';
import {useEmployee} from '@/Store/people';

import {upcomingSessions} from './plannedSessions';
import {SessionList} from './SessionList';
import {deleteTeacherEconnectDetails, isDone} from './sessionService';

type Props = {
  isOpen: boolean;
  onJoin: (session: StaffSessionRecord) => unknown;
  onEdit: (session: StaffSessionRecord) => void;
};

const actions = [{name: 'Edit'}, {name: 'Delete'}];

const deleteSession = async (id: Id) => {
  const reply = await deleteTeacherEconnectDetails(id);
  if (!isDone(reply)) {
    throw new NotSent(reply?.message || wentWrong);
  }
  return reply;
};

/** The sessions from tomorrow on, which can still be changed. */
export const UpcomingSessions = ({isOpen, onJoin, onEdit}: Props) => {
  const {employeeId} = useEmployee();
  const [sessions, setSessions] = useState<readonly StaffSessionRecord[]>([]);
  const request = () => upcomingSessions(employeeId);
  const {data: _, ...load} = useLoad(request, [], rows => rows && setSessions(rows));
  useReloadOnReturn(load, {isOpen, onSent: () => setSessions([])});

  const [acted, setActed] = useState<StaffSessionRecord>();
  const [removed, setRemoved] = useState<readonly Id[]>([]);
  /** It leaves the list at once, and comes back when the school keeps it. */
  const remove = async ({id}: StaffSessionRecord) => {
    setRemoved(before => [...before, id]);
    try {
      const reply = await deleteOnce(id, deleteSession, request);
      showToast({text: reply?.message || 'Deleted Successfully', duration: 2500});
    } catch (failure) {
      setRemoved(before => before.filter(each => each !== id));
      ShowAlert(`The session was not deleted. ${reasonOf(failure)}`);
      void load.reload({isQuiet: true});
    }
  };

  return (
    <>
      <SessionList
        {...load}
        rows={sessions.filter(({id}) => !removed.includes(id))}
        startsUnfolded
        onJoin={onJoin}
        onActions={setActed}
      />
      <ChoicePopup
        visible={acted !== undefined}
        title={acted?.subject || acted?.subject_name}
        maxHeight={300}
        onCancelButton={() => setActed(undefined)}
      >
        <ChoiceList
          choices={actions}
          onChoose={({name}) => {
            setActed(undefined);
            if (acted) {
              void (name === 'Edit' ? onEdit(acted) : remove(acted));
            }
          }}
        />
      </ChoicePopup>
    </>
  );
};
