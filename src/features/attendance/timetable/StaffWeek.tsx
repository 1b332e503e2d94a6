import {useLoad} from '@/components/states/useLoad';
import {useEmployee} from '@/Store/people';

import {fetchStaffMyTimeTable} from './timetableService';
import {TimetableView} from './TimetableView';

/** The employee's own lessons, or the week of the class whose teacher the employee is. */
export const StaffWeek = ({variant}: {variant: 'staffOwn' | 'staffClass'}) => {
  const {employeeId, currentacademicyearid, classsectionid} = useEmployee();
  const isOfClass = variant === 'staffClass';
  const sectionid = isOfClass ? classsectionid : undefined;
  const {data, ...load} = useLoad(async () => {
    const asked = {teacherid: employeeId, academicyearid: currentacademicyearid, sectionid};
    // Asked without a class, the school answers with the employee's own lessons.
    return isOfClass && !sectionid ? undefined : fetchStaffMyTimeTable(asked);
  }, [employeeId, currentacademicyearid, sectionid, isOfClass]);
  return <TimetableView {...load} inPlace timetable={data?.data} variant={variant} />;
};
