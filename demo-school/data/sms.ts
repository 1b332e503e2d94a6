/** Days ago, the time and the text; "{child}" is the pupil's first name. */
export const shortMessages: [number, string, string][] = [
  [0, '08:12 AM', 'Bus 7 is ten minutes late today.'],
  [0, '07:40 AM', '{child} entered the school at 07:38 AM.'],
  [
    1,
    '02:05 PM',
    'Dear parent, {child} was absent today. Please send a leave application or a medical note within three days. Class Teacher',
  ],
  [3, '10:30 AM', 'Parent-teacher meeting on Saturday from 8:30 am to 12:30 pm.'],
  [
    5,
    '04:15 PM',
    'The fee for the third quarter is due by the 10th. Please ignore this message if you have paid already.',
  ],
  [9, '09:00 AM', 'Happy birthday to {child} from all of us at school!'],
  [
    12,
    '05:20 PM',
    'Unit Test III begins in two weeks. The date sheet is in the app under Circulars.',
  ],
  [17, '11:45 AM', 'The library book "The Blue Umbrella" is due tomorrow.'],
  [
    23,
    '03:30 PM',
    'Late bus on Tuesdays and Thursdays for Annual Day rehearsals: routes 1, 3 and 5.',
  ],
  [31, '12:10 PM', 'We have received your payment of Rs 12,450. Thank you.'],
  [38, '06:00 PM', 'School is closed tomorrow because of heavy rain.'],
  [52, '04:00 PM', 'The half-yearly results are in the app.'],
  [66, '09:25 AM', '{child} visited the infirmary with a light headache and is back in class.'],
  [84, '01:50 PM', 'Half-yearly examination: please be in the room ten minutes before the paper.'],
  [110, '10:05 AM', 'Your one-time code for the consent form was used.'],
  [
    149,
    '05:45 PM',
    'Picnic tomorrow: tiffin, water and a cap, please. The buses are back by 2 pm.',
  ],
  [196, '08:30 AM', 'Bus passes are given out at the transport desk this week.'],
  [236, '07:00 PM', 'Welcome to the new school year! School starts tomorrow at 8 am.'],
];
