/**
 * Describes the discussions that a class finds already under way. Each topic points to its teacher
 * by a place in the staff list, so that list needs at least ten people for the topic at place 9.
 * `remarks` and `answers` are short stocks of phrases, far fewer than the 1000 comments of one
 * topic, so phrases have to repeat there.
 */
type Topic = {
  /** the teacher's place among the staff */
  teacher: number;
  days: number;
  /**
   * The hour may lack its leading zero, as in "9:05" beside "08:10", so these can't be compared as
   * strings.
   */
  time: string;
  title: string;
  text: string;
  /**
   * Left out where the topic has no attachment, as in the last two.
   */
  file?: string;
  /** how many comments there are already */
  comments: number;
};

/**
 * The counts of comments cover none, a few and a thousand.
 */
export const topics: Topic[] = [
  {
    teacher: 2,
    days: 0,
    time: '08:10',
    title: 'What can we do with less plastic?',
    text: 'Look around your home and name one thing made of plastic that could be made of something else. Say what it would cost and whether you would buy it.',
    file: 'tree-planting.png',
    comments: 14,
  },
  {
    teacher: 0,
    days: 1,
    time: '16:30',
    title: 'A book that you would give to a friend',
    text: 'Tell us its title and why, without telling how it ends.',
    file: 'reading-list.pdf',
    comments: 1000,
  },
  {
    teacher: 9,
    days: 6,
    time: '9:05',
    title: 'Ideas for Sports Day',
    text: 'Which games should be new this year?',
    comments: 0,
  },
  {
    teacher: 3,
    days: 24,
    time: '11:45',
    title: 'Should voting be compulsory?',
    text: 'Read chapter 4 first. One argument for it and one against it, please, in your own words.',
    comments: 9,
  },
];

/** What classmates write, over and over. */
export const remarks = [
  'I think so too.',
  'Good idea! We have tried that at home, and it works better than I thought.',
  'Can somebody explain the second point?',
  'My grandmother says that it was always like this when she was young, and nobody missed anything.',
  'I found a picture of it.',
  'Not sure. It would cost more at first, but less after a year.',
  '+1',
  'Let us ask about it in class tomorrow.',
  'Haan, mujhe bhi yahi lagta hai.',
];

/** What a classmate answers to a new comment. */
export const answers = [
  'That is a good point!',
  'I would not have thought of that.',
  'Thank you, now I understand it.',
  'Shall we present this together?',
];
