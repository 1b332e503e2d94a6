/*
 * Lets the students handed over in the route params be marked, and saves them as one submission.
 * MarkingRoster does the marking and calls save with the rows; where the post brings no reply, the
 * record is read again and compared with what was sent.
 */
import type {HostelStudentAttendance} from '@/contract/marking';
import {formatDay} from '@/lib/dates';
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';

import {confirmed} from '../confirmed';
import {MarkingRoster} from '../MarkingRoster';
import {hostelLook} from './hostelLook';
import {studentsOf, updateStudentDetails} from './hostelService';
import {useHostelMaster} from './useHostelMaster';

/**
 * Joined as text, so a statusid of 1 and one of '1' give the same mark, such as "A. Rao|9|1".
 */
const markOf = ({name, enrollmentno, statusid}: HostelStudentAttendance) =>
  [name, enrollmentno, statusid].join('|');

/** Marks the students of one floor of a hostel. */
export default function GroupHostelAttendance({
  navigation,
  route: {params},
}: ScreenProps<'GroupHostelAttendance'>) {
  const {groupData, hostelName, floorName, createDate, frequencyId, hostelID, floorId} = params;
  const {employeeId, currentacademicyearid} = useEmployee();
  const {master, load} = useHostelMaster();
  // The submission and the record that isHeld reads back share this one text, so the check asks
  // for the same day that was saved.
  const date = formatDay(createDate, 'DD-MM-YYYY');
  const record = {date, frequencyid: frequencyId, hostelid: hostelID, floorid: floorId};
  // Every row sent must be found with the same status; one difference makes it false. Further
  // students on the school's side do not matter.
  const isHeld = async (rows: readonly HostelStudentAttendance[]) => {
    const held = (await studentsOf(record, 'view')).map(markOf);
    return rows.every(row => held.includes(markOf(row)));
  };
  const save = async (rows: readonly HostelStudentAttendance[]) => {
    const reply = await updateStudentDetails({
      attendancedata: {
        attendancearray: [...rows],
        employeeid: employeeId,
        academicyearid: currentacademicyearid,
        floorid: floorId,
        date,
        hostelid: hostelID,
        frequencyid: frequencyId,
      },
    });
    // Asked only when there is no reply. If the lookup itself fails, that counts as not held, and
    // confirmed throws.
    return confirmed(reply, () => isHeld(rows));
  };
  // The floor's name may be undefined; filtering keeps a lone " | " from trailing the hostel's
  // name.
  return (
    <MarkingRoster
      navigation={navigation}
      look={hostelLook}
      title={[hostelName, floorName].filter(Boolean).join(' | ')}
      date={date}
      statuses={master?.hostel_att_status_array ?? []}
      // Without the statuses there is nothing to mark with.
      rows={master && groupData}
      load={master ? undefined : load}
      save={save}
    />
  );
}
