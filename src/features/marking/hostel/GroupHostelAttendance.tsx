import {present} from '@/components/states/present';
import {formatDay} from '@/components/text/dates';
import type {HostelStudentAttendance} from '@/contract/marking';
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';

import {MarkingRoster} from '../MarkingRoster';
import {hostelLook} from './hostelLook';
import {updateStudentDetails} from './hostelService';
import {useHostelMaster} from './useHostelMaster';

/** Marks the students of one floor of a hostel. */
export default function GroupHostelAttendance({
  navigation,
  route: {params},
}: ScreenProps<'GroupHostelAttendance'>) {
  const {groupData, hostelName, floorName, createDate, frequencyId, hostelID, floorId} = params;
  const {employeeId, currentacademicyearid} = useEmployee();
  const {master, load} = useHostelMaster();
  const save = (rows: readonly HostelStudentAttendance[]) =>
    updateStudentDetails({
      attendancedata: {
        attendancearray: [...rows],
        employeeid: employeeId,
        academicyearid: currentacademicyearid,
        floorid: floorId,
        date: formatDay(createDate, 'DD-MM-YYYY'),
        hostelid: hostelID,
        frequencyid: frequencyId,
      },
    });
  return (
    <MarkingRoster
      navigation={navigation}
      look={hostelLook}
      title={[hostelName, floorName].filter(Boolean).join(' | ')}
      statuses={present(master?.hostel_att_status_array)}
      // Without the statuses there is nothing to mark with.
      rows={master && groupData}
      load={master ? undefined : load}
      save={save}
    />
  );
}
