/**
 * Days ago, the teacher's place, subject, text, state, files and earlier messages of the thread
 * (who wrote, days ago, text). "{child}" is the pupil's first name.
 */
export type SampleMail = {
  /**
   * Counted back from today, so the mails keep their age whenever the boxes are built.
   */
  days: number;
  /**
   * An index into school.teachers, for sent mails too, where it names the addressee. The samples
   * go up to 9, so a school needs at least ten teachers.
   */
  from: number;
  /**
   * Taken over unchanged by mailOf: "{child}" is replaced in texts, not here.
   */
  subject: string;
  text: string;
  /**
   * Also marks the direction. mailOf shows a mail with a status as written by the teacher and one
   * without as written by the family, so a received sample must have one.
   */
  status?: 'Un-Read' | 'Read' | 'Replied';
  /**
   * File names, which mailOf turns into attachments; left out, the mail has an empty list.
   */
  files?: string[];
  /**
   * Left out, it counts as false. It has an effect only beside a status, since mailOf passes it on
   * for received mails alone.
   */
  noReply?: boolean;
  /**
   * Newest message first, as in the choir mail with 24 and then 25 days. These days count from
   * today as well, not from the mail, so they are larger than or equal to its own `days`.
   */
  thread?: ['teacher' | 'family', number, string][];
};

/**
 * The order matters: mailBoxOf gives falling ids from the top and doesn't sort, so a new sample
 * belongs where its `days` fit. receiveMails also goes through this list in turn, starting again
 * at the top after the last one, and takes over subject, text, files and teacher unless the caller
 * sets subject or text.
 */
export const received: SampleMail[] = [
  {
    days: 0,
    from: 1,
    status: 'Un-Read',
    subject: 'Great progress in Mathematics',
    text: 'Dear parents,\n{child} solved every problem of the last worksheet without help. Please keep up the ten minutes of practice a day.\nKind regards',
  },
  {
    days: 1,
    from: 9,
    status: 'Un-Read',
    subject: 'Selected for the relay team',
    text: 'Dear parents,\n{child} runs in the 4 × 100 m relay on Sports Day. Practice is on Wednesday and Friday until 4 pm; the late bus is booked.\nThe plan and the consent form are attached.',
    files: ['sports-day.png', 'consent-of-a-parent.pdf'],
  },
  {
    days: 2,
    from: 4,
    status: 'Un-Read',
    subject: 'Hindi notebook not submitted',
    text: 'Dear parents,\nthe Hindi notebook of {child} has been missing since Monday. Please send it tomorrow.',
  },
  {
    days: 4,
    from: 0,
    status: 'Replied',
    subject: 'Leave on Friday',
    text: 'Dear parents,\nthe leave is granted. {child} can copy the notes from a classmate on Monday.',
    thread: [
      ['family', 5, 'Good morning, {child} has a family wedding on Friday. May we ask for leave?'],
    ],
  },
  {
    days: 6,
    from: 5,
    status: 'Read',
    subject: 'Computer project: choose a topic',
    text: 'Dear parents,\n{child} may choose one of three topics for the project: a quiz, a small game or a page about the school. The sheet with the details is attached.',
    files: ['project-topics.pdf'],
  },
  {
    days: 8,
    from: 2,
    status: 'Read',
    subject: 'Laboratory coat',
    text: 'Dear parents,\nplease send the laboratory coat on Thursdays. Pupils without one can only watch.',
  },
  {
    days: 12,
    from: 0,
    status: 'Un-Read',
    subject: 'Parent-teacher meeting: your slot',
    text: 'Dear parents,\nyour slot at the meeting is at 9:40 am in Room 12. If the time does not suit you, please write to me.',
    noReply: false,
  },
  {
    days: 15,
    from: 3,
    status: 'Read',
    subject: 'Map work',
    text: 'Dear parents,\n{child} needs a set of political and physical maps of India for the next chapter.',
  },
  {
    days: 19,
    from: 7,
    status: 'Read',
    subject: 'Painting in the exhibition',
    text: 'Dear parents,\na painting by {child} hangs in the main hall. Come and see it on Saturday!',
    files: ['art-exhibition.png'],
  },
  {
    days: 23,
    from: 8,
    status: 'Replied',
    subject: 'Choir on Annual Day',
    text: 'Dear parents,\nthank you, then {child} sings in the second row. White shirt, black trousers, please.',
    thread: [
      ['family', 24, 'Yes, we can bring {child} to the rehearsals.'],
      ['teacher', 25, 'Would {child} like to sing in the choir on Annual Day?'],
    ],
  },
  {
    days: 30,
    from: 4,
    status: 'Read',
    subject: 'Fee receipt',
    text: 'This is an automatic message. The fee has been received; the receipt can be found under Fees.',
    noReply: true,
  },
  {
    days: 37,
    from: 1,
    status: 'Read',
    subject: 'Unit test: what to revise',
    text: 'Dear parents,\nfractions and ratios carry most marks in the unit test. The practice sheet is attached.',
    files: ['practice-sheet.pdf'],
  },
  {
    days: 45,
    from: 6,
    status: 'Read',
    subject: 'Sanskrit recitation',
    text: 'Dear parents,\n{child} recites two verses at the assembly on Tuesday.',
  },
  {
    days: 58,
    from: 5,
    status: 'Read',
    subject: 'Password for the learning portal',
    text: 'Dear parents,\nplease help {child} to choose a new password and not to share it with friends.',
  },
  {
    days: 73,
    from: 9,
    status: 'Read',
    subject: 'Sprained ankle',
    text: 'Dear parents,\n{child} sprained an ankle in the games period. The nurse has put on a bandage; it should be better in two days.',
  },
  {
    days: 95,
    from: 2,
    status: 'Read',
    subject: 'Visit to the planetarium',
    text: 'Dear parents,\nthe class visits the planetarium next week. The bus leaves at 9 am and is back by 1 pm.',
    files: ['visit-plan.pdf'],
  },
  {
    days: 130,
    from: 0,
    status: 'Read',
    subject: 'Reading list',
    text: 'Dear parents,\nhere is the reading list for the holidays. One book is enough, two are wonderful.',
    files: ['reading-list.pdf'],
  },
  {
    days: 180,
    from: 0,
    status: 'Read',
    subject: 'Welcome to the class',
    text: 'Dear parents,\nI am the class teacher of {child} this year and look forward to working with you.',
  },
];

/**
 * Newest first, like the received ones, and without a status, which makes the family the sender.
 * The request for leave is five days old here and in the thread of the teacher's reply above;
 * whoever moves one should move the other.
 */
export const sent: SampleMail[] = [
  {
    days: 3,
    from: 2,
    subject: 'Question about the science project',
    text: 'Good evening,\nmay {child} work on the project with a friend from another section?',
  },
  {
    days: 5,
    from: 0,
    subject: 'Leave on Friday',
    text: 'Good morning,\n{child} has a family wedding on Friday. May we ask for leave?',
    files: ['invitation.pdf'],
  },
  {
    days: 21,
    from: 4,
    subject: 'Change of our address',
    text: 'Dear Sir or Madam,\nwe have moved to the next street. Does the bus stop stay the same?',
  },
  {
    days: 64,
    from: 1,
    subject: 'Extra practice',
    text: 'Dear teacher,\nwhich book do you recommend for extra practice at home?',
  },
  {
    days: 110,
    from: 7,
    subject: 'Thank you',
    text: 'Dear teacher,\nthank you for the lovely art week. {child} talks of nothing else.',
  },
];

/**
 * A lookup by number. JavaScript keeps such keys as text, so Object.entries gives "1" and not 1,
 * and a comparison with a numeric id needs a conversion first.
 */
export const recipientKinds = {
  1: 'Class Teacher',
  2: 'Subject Teacher',
  3: 'Principal',
  4: 'Accounts Office',
  5: 'Transport Desk',
};

/**
 * A list, unlike the lookup above, so its order is the order of display for whoever maps over it.
 * The ids are written out and don't follow from the position: entries can be moved without
 * changing what a stored id means.
 */
export const communicationTypes = [
  {id: 1, name: 'Query'},
  {id: 2, name: 'Complaint'},
  {id: 3, name: 'Suggestion'},
  {id: 4, name: 'Leave'},
  {id: 5, name: 'Appreciation'},
];
