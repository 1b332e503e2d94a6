import {StaffWeek} from './StaffWeek';

/** The lessons of the employee's class, without a header. */
export default function TeacherClassTimeTable() {
  return <StaffWeek variant="staffClass" />;
}
