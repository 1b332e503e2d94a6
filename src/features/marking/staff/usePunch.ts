import dayjs from 'dayjs';

import {useSendOnce, type Doubts} from '@/components/forms/useSendOnce';
import type {Id} from '@/contract/common';
import type {StaffAttendanceDay} from '@/contract/staffAttendance';
import {parseMoment} from '@/lib/dates';
import {sameId} from '@/lib/sameId';
import type {FileToSend} from '@/platform/formFile';

import type {Punch} from './clockIn';
import {fetchAttendanceDetails, updateStaffAttendance} from './staffAttendanceService';
import {daysOf} from './staffDays';

/** A press later than this, in ms, means another clock-in. */
const lifetime = 60 * 60_000;

/** Outlives the page: opened again, it would send a second clock-in, which counts as going home. */
const doubtsRef: Doubts<[Punch], StaffAttendanceDay> = {current: new Set()};
const lastInDoubt = () => [...doubtsRef.current].at(-1)?.args[0];

/** The employee's clock-in that the school may have. */
export const punchInDoubt = (employeeId?: Id) => {
  const punch = lastInDoubt();
  const isMeant =
    sameId(punch?.employeeid, employeeId) && dayjs().diff(parseMoment(punch?.datetime)) < lifetime;
  return isMeant ? punch : undefined;
};

const isIn = ({in_time, out_time}: StaffAttendanceDay, {datetime}: Punch) =>
  [in_time, out_time].some(time => parseMoment(time)?.isSame(parseMoment(datetime), 'minute'));

type Entered = {photo?: FileToSend; comments: string};

/**
 * Sends a clock-in once: the school takes a second one for going home. In doubt the same one has to be
 * sent again, of the same moment and place: it goes out only if the month doesn't show it.
 */
export const usePunch = ({photo, comments}: Entered) =>
  useSendOnce(
    // Another photo or comment makes no other clock-in, so neither is an argument.
    async (punch: Punch) => {
      if (punch !== lastInDoubt()) {
        doubtsRef.current.clear(); // the day's row may show this one beside an earlier one
      }
      const reply = await updateStaffAttendance({...punch, remarks: comments}, photo!);
      const isTaken = reply?.success !== false && reply?.message === 'successfully';
      return reply && {...reply, success: isTaken};
    },
    {
      doubtsRef,
      before: [],
      load: async () => {
        const month = parseMoment(lastInDoubt()?.datetime)!.format('[01]-MM-YYYY');
        return daysOf(await fetchAttendanceDetails(month)).map(({day}) => day);
      },
      isIt: isIn,
    },
  );
