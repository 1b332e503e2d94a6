import {choices} from '../core/text';

export const complaintCategories = choices(
  'Electrical, Plumbing, Furniture, Cleanliness, Computer Lab',
);
export const complaintTypes = choices('Repair, Replacement, Safety, Other');
export const severities = choices('Low, Medium, High');

/** The floors of each block with their rooms. The pavilion has none, the library's floor no rooms. */
export const blocks: [string, [string, string[]][]][] = [
  [
    'Main Block',
    [
      ['Ground Floor', ['Reception', '001', '002', '003']],
      ['First Floor', ['101', '102', '103', 'Staff Room']],
      ['Second Floor', ['201', '202', '203']],
    ],
  ],
  [
    'Science Block',
    [
      ['Ground Floor', ['Physics Lab', 'Chemistry Lab']],
      ['First Floor', ['Biology Lab', 'Computer Lab']],
    ],
  ],
  ['Library', [['Reading Floor', []]]],
  ['Sports Pavilion', []],
];

export type SampleComplaint = {
  ago: number;
  /** the place in `complaintCategories`, and in `complaintTypes` where the record names one */
  category: number;
  type?: number;
  severity: number;
  /** the room by its name, in the block by its name */
  place?: [string, string];
  text?: string;
  comment?: string;
  by?: number;
  isResolved?: boolean;
  file?: string;
  /** the stored file can't be read */
  isBroken?: boolean;
};

export const complaints: SampleComplaint[] = [
  {
    ago: 1,
    category: 0,
    type: 2,
    severity: 2,
    place: ['Main Block', '102'],
    text: 'The fan above the third row makes a grinding noise and swings when it runs at full speed. The children there have been moved to the other side of the room until it is repaired.',
    comment: 'Please before Monday',
    by: 0,
    file: 'camera-classroom.jpg',
  },
  {
    ago: 2,
    category: 1,
    type: 0,
    severity: 1,
    place: ['Science Block', 'Chemistry Lab'],
    text: 'The tap at the second table drips.',
    by: 3,
  },
  // Somebody else resolves this one in the moment in which it is deleted.
  {
    ago: 6,
    category: 2,
    type: 1,
    severity: 0,
    place: ['Main Block', '201'],
    text: 'Two benches have loose seats.',
    by: 1,
  },
  {ago: 12, category: 3, severity: 0, text: '', by: undefined},
  {
    ago: 20,
    category: 4,
    type: 3,
    severity: 1,
    place: ['Science Block', 'Computer Lab'],
    text: 'Six computers do not start since the power cut.',
    by: 5,
    file: 'camera-portrait.jpg',
    isBroken: true,
  },
  {ago: 34, category: 0, severity: 1, text: 'No light in the corridor to the gym.', by: 2},
  {
    ago: 9,
    category: 1,
    type: 0,
    severity: 2,
    place: ['Main Block', '001'],
    text: 'Water on the floor beside the drinking fountain.',
    comment: 'The plumber came the same day.',
    by: 4,
    isResolved: true,
  },
  {
    ago: 75,
    category: 2,
    type: 1,
    severity: 0,
    text: 'The door of the cupboard is broken.',
    by: 0,
    isResolved: true,
    file: 'camera-stage.jpg',
  },
  {ago: 366, category: 3, type: 3, severity: 1, text: 'Pigeons in the sports pavilion.', by: 6},
  {
    ago: 372,
    category: 0,
    type: 0,
    severity: 2,
    text: 'The bell of the second floor is silent.',
    by: 1,
    isResolved: true,
  },
];
export const resolvedMeanwhile = 2;
