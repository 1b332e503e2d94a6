import {AdminWeek} from './AdminWeek';

/** The lessons of any teacher, without a header. */
export default function TeacherwiseTimeTable() {
  return <AdminWeek kind="teacher" />;
}
