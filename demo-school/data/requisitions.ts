/*
 * Sample requisitions of the staff, with the stores, states, goods and works that they draw on. A
 * requisition holds no goods itself, only a number of items.
 */
import {choices} from '../core/text';

export const stores = choices('Central Store, Science Store, Sports Store');
export const requisitionStatuses = choices('New, Approved, Partially Approved, Rejected, On Hold');

export type SampleRequisition = {
  type: string;
  priority: string;
  /**
   * Grows down the list, newest first; `needed` is larger than `ago` in each sample.
   */
  ago: number;
  needed: number;
  /**
   * Left out in one sample, so a requisition without a known person has to work too.
   */
  by?: number;
  /** how many of `goods` it asks for, or how many works */
  items: number;
  store?: number;
  /**
   * Only the last two samples have one.
   */
  status?: number;
};

/**
 * The item counts cover the edges: 0 is an empty requisition, and 60 is far more than the six
 * `goods`, so an item's number can't serve directly as a place there.
 */
export const requisitions: SampleRequisition[] = [
  {type: 'Material', priority: 'High', ago: 0, needed: 3, by: 2, items: 3, store: 1},
  {type: 'Work Order', priority: 'Medium', ago: 1, needed: 10, by: 4, items: 2},
  {type: 'Material', priority: 'Low', ago: 2, needed: 30, by: 1, items: 60},
  {type: 'Material', priority: 'Urgent', ago: 4, needed: 5, by: 6, items: 1, store: 2},
  {type: 'Material', priority: 'Medium', ago: 5, needed: 14, items: 0},
  // Somebody else decides this one in the moment in which it is saved.
  {type: 'Material', priority: 'High', ago: 6, needed: 7, by: 3, items: 2, store: 1},
  {type: 'Work Order', priority: 'Low', ago: 13, needed: 20, by: 5, items: 1, status: 4},
  {type: 'Material', priority: 'Low', ago: 21, needed: 25, by: 7, items: 4, status: 1},
];
/**
 * The place in `requisitions`, from zero, of the sample under the comment above; inserting an
 * entry before it means raising this number.
 */
export const decidedMeanwhile = 5;

/**
 * Two works, enough for the largest Work Order, which asks for 2.
 */
export const works = ['Paint the notice board', 'Repair the gate of the playground'];
/** type, code, quantity, remark */
export const goods: [string, string, number, string][] = [
  ['Chalk, white', 'ST-014 (120)', 20, 'Boxes of a hundred'],
  ['Test tube', 'SC-203 (35)', 48, ''],
  [
    'Beaker 250 ml',
    'SC-210 (0)',
    12,
    'The old ones are scratched and can no longer be read. Two are needed for each table, and two more for the teacher to show the experiment with.',
  ],
  ['Football, size 4', 'SP-031 (6)', 10, ''],
  ['Whiteboard marker', 'ST-022 (300)', 100, 'Blue and black'],
  ['Paper A4', 'ST-001 (80)', 50, ''],
];
