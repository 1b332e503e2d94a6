import {AdminWeek} from './AdminWeek';

/** The lessons of any class section, without a header. */
export default function ClassTimeTable() {
  return <AdminWeek kind="class" />;
}
