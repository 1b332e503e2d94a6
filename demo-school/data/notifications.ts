/** Days ago, the feature and the text, oldest first as the server keeps them. */
export const notifications: [number, string, string][] = [
  [58, 'Syllabus', 'The syllabus of Social Science was updated.'],
  [52, 'Student Result', 'The half-yearly results are out.'],
  [
    44,
    'Cheque Bounce',
    'Your cheque no. 004512 was returned by the bank. Please pay the fee again.',
  ],
  [40, 'FeeChallan', 'A new fee challan is ready to print.'],
  [36, 'OtherReports', 'The health report of this year was published.'],
  [33, 'ELearning', 'A new video on photosynthesis waits in E-Learning.'],
  [30, 'E-Resource', 'New practice sheets can be downloaded.'],
  [27, 'Infirmary Visit', 'A visit to the infirmary was recorded: light headache.'],
  [22, 'Issue Book', '"The Blue Umbrella" was issued from the library.'],
  [19, 'Remarks', 'A new remark: helps classmates without being asked.'],
  [15, 'Student Event', 'The Science Fair was added to the calendar.'],
  [12, 'Student Fees', 'The fee for the third quarter is due by the 10th.'],
  [9, 'Quiz', 'The Mathematics quiz opens tomorrow at 10:00.'],
  [7, 'News', 'Our athletes bring home seven medals'],
  [5, 'E-Connect', 'Live class in English today at 17:00.'],
  [4, 'Student Circular', 'Unit Test III: date sheet and syllabus'],
  [2, 'Student Homework', 'New homework in Mathematics: Exercise 7.3, due on Monday.'],
  [1, 'Communication', 'New mail: Selected for the relay team'],
  [1, 'Student Attendance', 'Marked absent yesterday. Please send a leave application.'],
  [0, 'Rfid', 'Entered the school gate at 07:38 AM.'],
  [0, 'Student Circular', 'Parent-teacher meeting this Saturday'],
];

/** What an employee's phone holds. */
export const staffNotifications: typeof notifications = [
  [6, 'News', 'Our athletes bring home seven medals'],
  [
    2,
    'Cheque Bounce',
    'Cheque no. 004512 of Green Valley’s transport fee was returned by the bank.',
  ],
  [0, 'Student Fees', 'Fees of 46 students came in today.'],
];

/**
 * These entries are objects without a declared type, so TypeScript infers it from the entries
 * themselves. `from` becomes optional because Reading Assessment leaves it out, and whoever reads
 * the list has to cope with `undefined` there, while `to` and `page` are present in all three.
 * Where both numbers are given, `from` is the larger one: 60 and 30 for the Health Report, 200 and
 * 55 for the Holistic Progress Card. A new entry should keep that order. `page` is a bare file
 * name without a folder, so the address has to be put together where the list is used.
 */
export const otherReports = [
  {reportname: 'Health Report', page: 'health-report.html', from: 60, to: 30},
  {reportname: 'Holistic Progress Card', page: 'holistic-progress-card.html', from: 200, to: 55},
  {reportname: 'Reading Assessment', page: 'reading-assessment.html', to: 90},
];
