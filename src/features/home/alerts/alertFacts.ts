import type {ImageSourcePropType} from 'react-native';

import eConnect from '@/Assets/Images/DashboardIcon/E-Connect.png';
import library from '@/Assets/Images/DashboardIcon/Others/Library.png';
import fees from '@/Assets/Images/DashboardIcon/ParentCorner/Fees.png';
import quiz from '@/Assets/Images/DashboardIcon/Quiz.png';
import type {DashboardAlert} from '@/contract/home';
import type {PlainRoute} from '@/navigation/params';

type AlertFacts = {
  title: string;
  icon: ImageSourcePropType;
  route?: PlainRoute;
  /** what it is about */
  subject: string;
  /** when it happens or is due; the strip has no room for every one */
  time: string;
  stripTime: string;
};

/** "14:30" as "14:30 PM"; nothing for a time that cannot be read. */
const clockTime = (text?: string) => {
  const [, hour, minute] = /^\s*(\d{1,2}):(\d{2})/.exec(text ?? '') ?? [];
  return hour && `${hour.padStart(2, '0')}:${minute} ${Number(hour) < 12 ? 'AM' : 'PM'}`;
};

const span = (from?: string, to?: string) =>
  [clockTime(from), clockTime(to)].filter(Boolean).join(' - ');

const books = ({count = 0}: DashboardAlert) => ({
  title: 'Library',
  icon: library,
  subject: `${count} Books`,
  time: 'Due date is comming',
  stripTime: '',
});

const kinds: Record<string, (alert: DashboardAlert) => AlertFacts> = {
  live_class: ({student_live_classes: [lesson] = []}) => {
    const time = span(lesson?.meeting_start_time, lesson?.meeting_end_time);
    const subject = lesson?.subjectName ?? '';
    return {title: 'Live Class', icon: eConnect, route: 'Econnect', subject, time, stripTime: time};
  },
  live_quiz: ({student_quizes: [first] = []}) => {
    const time = span(first?.quiz_start_time, first?.quiz_end_time);
    const subject = first?.subject_name ?? '';
    return {title: 'Quiz', icon: quiz, route: 'QuizMainScreen', subject, time, stripTime: time};
  },
  fee: ({amount = ''}) => ({
    title: 'Fees',
    icon: fees,
    route: 'FeeMainScreen',
    subject: `₹ ${amount}`,
    time: 'Due Fees',
    stripTime: 'Due Fees',
  }),
  book: alert => ({...books(alert), route: 'Library'}),
};

/** What an alert says and where it leads; one of an unknown kind leads nowhere. */
export const alertFacts = (alert: DashboardAlert): AlertFacts => {
  const kind = String(alert.type ?? '').toLowerCase();
  return Object.hasOwn(kinds, kind) ? kinds[kind]!(alert) : books(alert);
};

/** How many alerts stand behind the first one. */
export const moreText = (count: number) => (count > 1 ? `   / +${count - 1}` : '');
