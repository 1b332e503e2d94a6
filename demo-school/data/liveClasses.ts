import {now} from '../core/dates';

/** How a class can be joined: by number and address, by one of them, or not at all. */
type Way = 'number' | 'address' | 'nothing';

type Lesson = {
  /** the teacher's place among the staff, and so the subject */
  teacher: number;
  topic: string;
  text: string;
  way?: Way;
};

/** Today's, by the minute at which they begin after the server was first asked. */
export const todaysClasses: (Lesson & {after: number; minutes: number})[] = [
  {
    after: 2,
    minutes: 40,
    teacher: 1,
    topic: 'Linear equations in one variable',
    text: 'Keep your notebook ready. We solve the word problems of exercise 2.3 together.',
    way: 'number',
  },
  {
    after: -20,
    minutes: 180,
    teacher: 5,
    topic: 'Loops: letting the computer repeat itself',
    text: 'Open to all sections. Questions about the project are welcome at the end.',
    way: 'address',
  },
  {
    after: -10,
    minutes: 180,
    teacher: 8,
    topic: 'Choir rehearsal for Annual Day',
    text: 'The link will be shared by your teacher.',
    way: 'nothing',
  },
];

/** On the coming days, one a day. */
export const comingClasses: Lesson[] = [
  {
    teacher: 2,
    topic: 'Synthetic fibres and plastics',
    text: 'Bring one label of your own clothes.',
  },
  {teacher: 3, topic: 'The Indian Constitution', text: ''},
  {teacher: 4, topic: 'Varn Vichar', text: 'Please read lesson 6 before.'},
  {teacher: 0, topic: 'Letter writing', text: 'We write a letter to the editor, step by step.'},
];

export const pastClasses: Lesson[] = [
  {teacher: 1, topic: 'Rational numbers', text: 'Revision before the unit test.'},
  {teacher: 2, topic: 'Microorganisms: friend and foe', text: 'With the film about yeast.'},
  {teacher: 0, topic: 'The Best Christmas Present in the World', text: 'Reading aloud in turns.'},
  {teacher: 3, topic: 'From trade to territory', text: ''},
  {teacher: 7, topic: 'Warli painting', text: 'White paint and brown paper are enough.'},
  {teacher: 9, topic: 'Breathing exercises', text: 'Wear comfortable clothes.'},
];

/** The class that the dashboard tells of: there is always one. */
export const runningClass = () => {
  const from = now().startOf('hour');
  return {
    subject: 'English',
    teacher: 0,
    topic: 'Tenses in a story',
    text: 'We retell yesterday’s story, first in the past, then in the present tense. Cameras on, please.',
    from,
    to: from.add(1, 'hour'),
  };
};
