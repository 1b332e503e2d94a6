/**
 * Days ago, whose it is (a place in the list of those who write), subject, text, state and files. Without
 * `files` the record names none; "unreadable" is a list that nobody can read. "{child}" is the pupil.
 */
export type StaffSample = {
  /**
   * 0 is today. Each list below runs from the newest message to the oldest, and so does the
   * thread. An answer needs a smaller number than its question: the seat near the board is asked
   * for 5 days ago and granted 4 days ago.
   */
  days: number;
  /**
   * Counted from 0. An answer has the same place as the message it belongs to: 4 for the seat near
   * the board, 8 for the transfer certificate. Change both together, or the answer goes to
   * somebody else.
   */
  from: number;
  /**
   * An answer repeats the subject of its question after "Re: ". The samples use "{child}" in texts
   * and threads only, not here.
   */
  subject: string;
  /**
   * May be missing, as with the dentist on Monday, so a reader has to cope with undefined. A line
   * break parts the greeting from the rest.
   */
  text?: string;
  /**
   * Set on what was received and left out on what was sent. Each "Replied" has its answer in the
   * list of sent messages, so adding one here calls for a "Re: " there.
   */
  status?: 'Un-Read' | 'Read' | 'Replied';
  /**
   * An empty list is not the same as a missing one: the record then has a list, with nothing in
   * it. Compare with "unreadable" before using it as a list, since a text has a length too, here
   * 10, and would pass for ten files.
   */
  files?: string[] | 'unreadable';
  /**
   * Set on the automatic messages, such as the visitor pass. On the others it is undefined and not
   * false.
   */
  noReply?: boolean;
  /** earlier messages: who wrote, days ago, text */
  thread?: ['office' | 'family', number, string][];
};

/** What families and colleagues have written to the sample teacher. */
export const toTeacher: StaffSample[] = [
  {
    days: 0,
    from: 0,
    status: 'Un-Read',
    subject: 'Fever since last night',
    text: 'Good morning,\n{child} has a fever and stays at home today. Could a classmate bring the worksheets?',
    files: [],
  },
  {
    days: 1,
    from: 1,
    status: 'Un-Read',
    subject: 'Two certificates for the notice board',
    text: 'Dear Ms Nair,\n{child} has won two prizes at the district fair. Both certificates are attached.',
    files: ['science-fair.png', 'certificate-of-merit.pdf'],
  },
  {
    days: 2,
    from: 2,
    status: 'Un-Read',
    subject: 'Which book for the book review?',
    text: 'Dear Ms Nair,\nmay {child} write about a comic?\nThank you',
  },
  {days: 3, from: 3, status: 'Read', subject: 'Late on Monday, dentist', files: []},
  {
    days: 5,
    from: 4,
    status: 'Replied',
    subject: 'Seat near the board',
    text: 'Dear Ms Nair,\n{child} gets new glasses next week. Could the seat be in the first row until then?',
    files: 'unreadable',
  },
  {
    days: 6,
    from: 5,
    status: 'Read',
    subject: 'Attendance of your class was submitted',
    text: 'This is an automatic message. The attendance of your class has been submitted.',
    noReply: true,
    files: [],
  },
  {
    days: 9,
    from: 6,
    status: 'Read',
    subject: 'Lost jacket',
    text: 'Dear Ms Nair,\na blue jacket with the name of {child} must be somewhere in the classroom.',
    files: ['art-exhibition.png'],
  },
];

/** What she has written herself. */
export const byTeacher: StaffSample[] = [
  {
    days: 4,
    from: 4,
    subject: 'Re: Seat near the board',
    text: 'Of course, {child} sits in the first row from tomorrow.',
    files: [],
  },
  {
    days: 8,
    from: 7,
    subject: 'Reading list for the holidays',
    text: 'Dear parents,\nthe list is attached. One book is enough.',
    files: ['reading-list.pdf'],
  },
];

/** What came for the school as a whole. */
export const toSchool: StaffSample[] = [
  {
    days: 0,
    from: 2,
    status: 'Un-Read',
    subject: 'Receipt for the second instalment',
    text: 'Dear Sir or Madam,\nwe need a stamped receipt of the second instalment for the employer.',
  },
  {
    days: 1,
    from: 5,
    status: 'Un-Read',
    subject: 'Bus stop moved without notice',
    text: 'Dear Sir or Madam,\nthe bus of {child} now stops on the other side of the main road. Who can help?',
    files: ['way-to-the-bus-stop.pdf', 'camera-field.jpg'],
    thread: [
      ['office', 2, 'Dear parents,\nwhich stop do you mean, the one at the temple?'],
      ['family', 3, 'Good evening,\nhas the bus stop of {child} been moved?'],
      ['office', 30, 'Dear parents,\nthe new bus plan starts on the first of the month.'],
    ],
  },
  {
    days: 3,
    from: 8,
    status: 'Replied',
    subject: 'Transfer certificate',
    text: 'Dear Sir or Madam,\nwe move to Pune in summer. How long does the transfer certificate take?',
  },
  {
    days: 7,
    from: 9,
    status: 'Read',
    subject: 'Visitor pass issued',
    text: 'This is an automatic message. A visitor pass was issued at the gate.',
    noReply: true,
  },
];

/** What the office has written. */
export const bySchool: StaffSample[] = [
  {
    days: 2,
    from: 8,
    subject: 'Re: Transfer certificate',
    text: 'Dear parents,\nit takes a week once all dues are paid. The form is attached.',
    files: ['transfer-form.pdf'],
  },
];
