import {StaffWeek} from './StaffWeek';

/** The employee's own lessons, without a header. */
export default function TeacherMyTimeTable() {
  return <StaffWeek variant="staffOwn" />;
}
