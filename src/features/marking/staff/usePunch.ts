import dayjs from 'dayjs';
import {useRef} from 'react';

import {leavesDoubt} from '@/components/forms/settling';
import {useSendOnce} from '@/components/forms/useSendOnce';
import {NotSent} from '@/components/states/failureText';
import {parseMoment} from '@/components/text/dates';
import type {StaffAttendanceDay} from '@/contract/staffAttendance';
import type {FileToSend} from '@/platform/formFile';

import type {Punch} from './clockIn';
import {fetchAttendanceDetails, updateStaffAttendance} from './staffAttendanceService';
import {daysOf} from './staffDays';

/** Whoever presses later than this, in ms, means another clock-in. */
const lifetime = 60 * 60_000;

const isIn = ({in_time, out_time}: StaffAttendanceDay, {datetime}: Punch) =>
  [in_time, out_time].some(time => parseMoment(time)?.isSame(parseMoment(datetime), 'minute'));

type Entered = {photo?: FileToSend; comments: string};

/**
 * Sends a clock-in once: the school takes a second one for going home. After a lost answer the next try
 * is the same one, of the same moment and place, and goes out only if the month doesn't show it.
 */
export const usePunch = ({photo, comments}: Entered) => {
  /** the one that the school may have */
  const held = useRef<Punch>(undefined);
  const isInDoubt = () =>
    !!held.current && dayjs().diff(parseMoment(held.current.datetime)) < lifetime;

  const sendOnce = useSendOnce(
    // Another photo or comment makes no other clock-in, so neither is an argument.
    async (punch: Punch) => {
      const reply = await updateStaffAttendance({...punch, remarks: comments}, photo!);
      const isTaken = reply?.success !== false && reply?.message === 'successfully';
      return reply && {...reply, success: isTaken};
    },
    {
      before: [],
      load: async () => {
        const month = parseMoment(held.current?.datetime)!.format('[01]-MM-YYYY');
        return daysOf(await fetchAttendanceDetails(month)).map(({day}) => day);
      },
      isIt: isIn,
    },
  );

  const send = async (punch: Punch) => {
    const mine = isInDoubt() ? held.current! : punch;
    held.current = mine;
    try {
      const reply = await sendOnce.send(mine);
      held.current = reply ? undefined : mine;
      return reply;
    } catch (failure) {
      // Where the school doesn't say whether it has it, nothing was sent, and the doubt stays.
      const isOpen = failure instanceof NotSent || leavesDoubt(failure);
      held.current = isOpen ? mine : undefined;
      throw failure;
    }
  };
  return {...sendOnce, send, isInDoubt};
};
