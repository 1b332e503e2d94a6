import {useSending} from '@/components/forms/useSending';
import {ShowAlert} from '@/components/popups/ShowAlert';
import type {StaffSessionRecord} from '@/contract/liveclasses';
import {showDialog} from '@/platform/alert';
import {openAddress, opensNow} from '@/platform/openAddress';
import {useEmployee} from '@/Store/people';

import {classAddress} from '../classes/classAddress';
import {teacherJoinTime} from './sessionService';

const open = async ({meeting_url}: StaffSessionRecord) => {
  if (!(await openAddress(classAddress(meeting_url)))) {
    ShowAlert('The class could not be opened. Please check its address.');
  }
};

/** Records that the employee joins a session, then leads into it. */
export const useJoinSession = () => {
  const {employeeId} = useEmployee();
  return useSending(
    async (session: StaffSessionRecord) => ({
      ...(await teacherJoinTime(employeeId, session.id)),
      session,
    }),
    {
      isSent: ({success}) => success === true,
      onSent: ({session}) =>
        opensNow()
          ? open(session)
          : showDialog({
              title: 'The class is ready',
              message: session.subject,
              buttons: [
                {text: 'Cancel', style: 'cancel'},
                {text: 'Open', onPress: () => void open(session)},
              ],
            }),
      onRefused: ShowAlert,
    },
  );
};
