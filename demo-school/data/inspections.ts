/*
 * Supplies the kinds of inspection and sample inspections made by colleagues, as plain constants
 * with ages in days instead of dates.
 */
import {choices} from '../core/text';

/**
 * The samples below repeat these names as plain text, so a renamed type has to be changed there as
 * well.
 */
export const inspectionTypes = choices(
  'Classroom Teaching, Notebook Checking, Laboratory Safety, Morning Assembly',
);

/**
 * 228 characters with the space at the end, which keeps the copies apart. Five copies make 1140,
 * enough to be cut to exactly 1000; four would stop at 912.
 */
const long =
  'The lesson began on time and the class settled quickly. The teacher asked many children, not only those who raised a hand, and gave them time to think. Notebooks are checked up to last Friday; two children had forgotten theirs. ';

/** Days ago, type ('' for none), inspector's place among the colleagues, remark. The third one has no photo. */
export const inspections: [number, string, number, string][] = [
  [1, 'Classroom Teaching', 1, long.repeat(5).slice(0, 1000)],
  [
    3,
    'Notebook Checking',
    2,
    'Homework is corrected every week. Only the last chapter of the grammar notebook still has to be read.',
  ],
  [8, '', 3, 'Short visit during the second period. Everything as it should be.'],
  [
    15,
    'Laboratory Safety',
    4,
    'Goggles and fire blanket are in place. The gas tap of the fourth table must be closed after classes.',
  ],
  [
    31,
    'Morning Assembly',
    1,
    'The assembly ended five minutes late, after a fine song of class VI.',
  ],
  [
    64,
    'Classroom Teaching',
    5,
    'Good use of the smart board. The last row could not read the text.',
  ],
];
