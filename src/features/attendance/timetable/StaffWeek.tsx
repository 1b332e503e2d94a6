import {useLoad} from '@/components/states/useLoad';
import {useEmployee} from '@/Store/people';

import {fetchStaffMyTimeTable} from './timetableService';
import {TimetableView} from './TimetableView';

/** The employee's own lessons, or the week of the class whose teacher the employee is. */
export const StaffWeek = ({variant}: {variant: 'staffOwn' | 'staffClass'}) => {
  const {employeeId, currentacademicyearid, classsectionid} = useEmployee();
  const section = variant === 'staffClass' ? {sectionid: classsectionid} : {};
  const {data, ...load} = useLoad(
    () =>
      fetchStaffMyTimeTable({
        teacherid: employeeId,
        academicyearid: currentacademicyearid,
        ...section,
      }),
    [employeeId, currentacademicyearid, section.sectionid],
  );
  return <TimetableView {...load} inPlace timetable={data?.data} variant={variant} />;
};
