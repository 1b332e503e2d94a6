import type {ChipColours} from '@/components/lists/StatusChip';
import type {SampleVisitor} from '@/navigation/params';
import {chipColours} from '@/styling/statusColours';

/** A visitor's request as the two sample lists show it. */
export type VisitorRequestRow = SampleVisitor & {DatenTime: string};

const people = [
  ['Harish Bhatt', 'Rejected', 'Official Work', '9810455101', 'N/A'],
  ['Nandini Rao', 'Approved', 'Admission of a child', '9810455102', 'Yes'],
  ['Salim Ansari', 'Approved', 'Meeting a teacher', '9810455103', 'N/A'],
  ['Grace Thomas', 'Rejected', 'Delivery of books', '9810455104', 'Yes'],
  ['Mohan Lal Gupta', 'Rejected', 'Official Work', '9810455105', 'N/A'],
] as const;

export const visitorRequests = people.map(
  ([Name, Status, Regarding, PhoneNumber, VisitorPass], place): VisitorRequestRow => ({
    Name,
    Status,
    Regarding,
    PhoneNumber,
    VisitorPass,
    DatenTime: `0${place + 1} July 2021 | 10:45 AM`,
    TimeIn: '10:24 AM',
    TimeOut: '10:24 AM',
    Address: '21, Rajpur Road, Dehradun',
  }),
);

export const lookOf = (status: string): ChipColours =>
  status === 'Approved' ? chipColours.good : chipColours.bad;
