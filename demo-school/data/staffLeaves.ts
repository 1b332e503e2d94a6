import type {LeaveTypeRecord} from '../../src/contract/leave';

export const leaveTypes: LeaveTypeRecord[] = [
  {id: 1, name: 'Casual Leave', shortname: 'CL'},
  {id: 2, name: 'Earned Leave', shortname: 'EL'},
  {id: 3, name: 'Sick Leave', shortname: 'SL'},
  {id: 4, name: 'Leave Without Pay', shortname: 'LWP'},
];

/** By the type's id, as numbers and as texts; the last type has neither. */
export const daysLeft = {1: 7.5, 2: '12', 3: 6};
export const daysTaken = {1: 4.5, 2: '3', 3: 0};

/** Shown by the sample leaves of the staff. 4 is named "Pending". */
export const statusNames: Record<number, string> = {
  1: 'New',
  2: 'Approved',
  3: 'Rejected',
  4: 'Pending',
};

export type SampleStaffLeave = {
  /** days from today until the first and the last day */
  days: [number, number];
  /** 1 and 2 are the halves of the first and last day, 3 is all of it */
  parts?: [number, number];
  type: number;
  reason: string;
  status: number;
  remark?: string;
  photo?: 'whole' | 'damaged';
  /** somebody else decides in the moment in which it is withdrawn, approved or rejected */
  isDecidedSoon?: boolean;
};

export const ownLeaves: SampleStaffLeave[] = [
  {
    days: [12, 13],
    parts: [3, 1],
    type: 1,
    reason: 'Parents’ visit. I am back for the staff meeting on the second afternoon.',
    status: 1,
    photo: 'whole',
  },
  {days: [25, 25], type: 2, reason: 'House registration', status: 1, isDecidedSoon: true},
  {
    days: [33, 37],
    type: 2,
    reason:
      'A week in the hills with the family, which we have put off twice since the summer. Class 8 has its project days then; Mr Rao has agreed to take the two English lessons, and the notebooks will be marked before I leave.',
    status: 4,
  },
  {days: [-8, -8], parts: [2, 2], type: 1, reason: 'Bank', status: 2, remark: 'Granted'},
  {days: [-31, -29], type: 3, reason: 'Viral fever', status: 2, photo: 'whole'},
  {days: [-52, -52], type: 1, reason: 'Shopping', status: 3, photo: 'damaged'},
];

export const teamLeaves: SampleStaffLeave[] = [
  {days: [2, 2], parts: [1, 1], type: 1, reason: 'Eye test in the morning', status: 1},
  {
    days: [6, 10],
    type: 2,
    reason:
      'Wedding of my younger brother in Nagpur. The question papers of the unit test are ready and lie in the cupboard of the staff room.',
    status: 1,
    remark: 'Please name a substitute',
  },
  {days: [4, 4], type: 3, reason: 'Physiotherapy', status: 1, isDecidedSoon: true},
  {days: [15, 16], type: 1, reason: 'Moving house', status: 4},
  {days: [-5, -4], type: 3, reason: 'Migraine', status: 2, remark: 'Get well soon'},
  {
    days: [-18, -18],
    type: 1,
    reason: 'Personal work',
    status: 3,
    remark: 'Day of the annual function',
  },
  {days: [-40, -36], type: 2, reason: 'Pilgrimage with my parents', status: 2},
];

export const recordReasons = [
  'Fever',
  'Family function out of town',
  'Medical check-up; the report is attached.',
  'Personal work',
  'Examination duty at another school, for which the letter of the board has only arrived today. I have arranged all substitutions with the coordinator.',
  'Travel',
];
/** By status id, with how each of them is remarked on. */
export const recordStatuses: [name: string, remark: string][] = [
  ['New', ''],
  ['Approved', 'Granted'],
  ['Rejected', 'Too many absences that week'],
  ['Pending', ''],
  ['Hold', 'Waiting for the list of substitutes'],
];
