import {useLoad} from '@/components/states/useLoad';
import type {StudentAttendanceRow} from '@/contract/marking';
import {sameId} from '@/lib/sameId';
import {sectionName} from '@/lib/sectionName';
import type {ScreenProps} from '@/navigation/params';
import {classSubjects} from '@/services/classSubjects';
import {useEmployee} from '@/Store/people';

import {confirmed} from '../confirmed';
import {MarkingRoster} from '../MarkingRoster';
import {known} from '../rosterLook';
import {
  attendanceApi,
  CreateDailyAttendance,
  getStudentList,
  updateAtendanceforGroupAndSubject,
} from './attendanceMarkingService';
import {classLook} from './classLook';
import {hasMarks, isAmong} from './periodMarks';

type Props = ScreenProps<'TeacherMarkAttandance'>;
type Params = Props['route']['params'];
type Daily = Extract<Params, {type: 'd_wise'}>;
type Period = Exclude<Params, Daily>;
type RosterProps<Kind> = Pick<Props, 'navigation'> & {params: Kind};

type Roster = readonly StudentAttendanceRow[];

const DailyRoster = ({navigation, params}: RosterProps<Daily>) => {
  const {date, attendenceData} = params;
  const {sectionid, classsection} = attendenceData;
  const statuses = params.statusArray ?? [];
  const {employeeId} = useEmployee();
  const loadRoster = () => getStudentList({sectionid, date, subjectid: ''});
  const {data, ...load} = useLoad(loadRoster);

  /** Whether the class is marked, and with these marks. */
  const isHeld = async (rows: Roster) => {
    const {data: summary} = await attendanceApi(employeeId, date, 'd_wise');
    const {studentattendance = []} = await loadRoster();
    return (
      isAmong(summary?.student_attendance_detail, {classsection}, rows, statuses) &&
      hasMarks(studentattendance, rows)
    );
  };
  const save = async (rows: Roster, sendsSms: boolean) => {
    const reply = await CreateDailyAttendance({
      employeeid: employeeId,
      sectionid,
      attendancearray: rows.map(({studentid, name, statusid}) => ({studentid, name, statusid})),
      date,
      is_sms_send: sendsSms,
      is_response_json: '1',
    });
    return confirmed(reply, () => isHeld(rows));
  };
  return (
    <MarkingRoster
      navigation={navigation}
      look={classLook}
      title={`Class-${known(classsection)}`}
      date={date}
      statuses={statuses}
      rows={data && (data.studentattendance ?? [])}
      load={load}
      save={save}
      hasSms
    />
  );
};

const PeriodRoster = ({navigation, params}: RosterProps<Period>) => {
  const {type, date, statusArray, attendenceData, parameters, selectedSectionId} = params;
  const {employeeId, currentacademicyearid, teacher_section_array, group_arary} = useEmployee();
  const section = teacher_section_array?.find(({id}) => sameId(id, selectedSectionId));
  const statuses = statusArray ?? [];

  /** Whether the day's summary shows these marks. */
  const isHeld = async (rows: Roster) => {
    const {data} = await attendanceApi(employeeId, date, type);
    if ('groupid' in parameters) {
      const group = group_arary?.find(({id}) => sameId(id, parameters.groupid));
      return isAmong(data?.group_period_array, {groupname: group?.name}, rows, statuses);
    }
    const subjects = await classSubjects(parameters.classid, selectedSectionId);
    const subject = subjects?.find(({id}) => sameId(id, parameters.subjectid));
    const names = {subjectname: subject?.name, classsectionname: section && sectionName(section)};
    return isAmong(data?.subject_period_array, names, rows, statuses);
  };
  const save = async (rows: Roster) => {
    const reply = await updateAtendanceforGroupAndSubject({
      classid: parameters.classid,
      academicyearid: currentacademicyearid,
      date,
      periodid: parameters.periodid,
      subjectid: parameters.subjectid,
      defaultstatusid: '1',
      sectionid: selectedSectionId,
      attendancearray: rows.map(({studentid, studentprofileid, statusid}) => ({
        studentid,
        studentprofileid,
        statusid,
      })),
      ...('groupid' in parameters && {isgroup: true, groupid: parameters.groupid}),
    });
    return confirmed(reply, () => isHeld(rows));
  };
  return (
    <MarkingRoster
      navigation={navigation}
      look={classLook}
      title={`Class-${(type === 's_wise' && section && sectionName(section)) || 'N/A'}`}
      date={date}
      statuses={statuses}
      rows={attendenceData}
      save={save}
    />
  );
};

/** Marks the students of a class for a day, or those of a class or group for one period. */
export default function TeacherMarkAttandance({navigation, route: {params}}: Props) {
  return params.type === 'd_wise' ? (
    <DailyRoster navigation={navigation} params={params} />
  ) : (
    <PeriodRoster navigation={navigation} params={params} />
  );
}
