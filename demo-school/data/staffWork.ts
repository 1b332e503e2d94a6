/*
 * Supplies leads, visits and staff tasks for the demo school as constant lists. Leads are computed
 * from three short word lists; visits and tasks are written by hand and so can mix missing, empty
 * and oddly typed values. Order matters in these lists: `endedMeanwhile` refers to a visit by its
 * place.
 */
import type {Choice} from '../../src/contract/common';
import {choices} from '../core/text';

const saints = 'Mary, Joseph, Francis, Thomas, Xavier, Anne, Peter, Paul, George, Michael'.split(
  ', ',
);
const kinds = ['Convent School', 'Public School', 'Academy'];
/**
 * Ten towns, three kinds and ten saints give the ids 7001 to 7300 without a gap. St. Francis's
 * Academy, Tehri is 7001 + 7 * 30 + 2 * 10 + 2 = 7233. One more saint or kind makes ids collide
 * unless the factors 10 and 30 grow too.
 */
const towns =
  'Dehradun, Mussoorie, Rishikesh, Haridwar, Roorkee, Vikasnagar, Doiwala, Tehri, Almora, Nainital'.split(
    ', ',
  );

/** 300 schools that might buy or lend something. */
export const leads: Choice[] = towns.flatMap((town, place) =>
  kinds.flatMap((kind, row) =>
    saints.map((saint, column) => ({
      id: 7001 + place * 30 + row * 10 + column,
      name: `St. ${saint}'s ${kind}, ${town}`,
    })),
  ),
);

type Visit = {
  type: 1 | 2;
  lead: number;
  /** hours since its start; none for one whose start nobody noted */
  ago?: number;
  /** minutes that it took; none while it runs */
  took?: number;
  person?: string;
  mobile?: string;
  purpose?: string;
  place?: string;
  expense?: string | number;
  remark?: string;
};

/** The office ends the second one in the moment in which somebody else does. */
export const visits: Visit[] = [
  {
    ...{type: 1, lead: 12, ago: 1, person: 'Sister Agnes', mobile: '9412055501'},
    ...{purpose: 'Inter-school debate', place: '4, Rajpur Road, Dehradun'},
  },
  {type: 2, lead: 45, ago: 3, place: 'Mussoorie Library Chowk'},
  {
    ...{type: 1, lead: 88, ago: 26, took: 55, person: 'R. K. Bhatt', mobile: '9412055502'},
    ...{purpose: 'Exchange of science models before the exhibition of both schools in January'},
    ...{place: 'Ghat Road, Rishikesh', expense: 250.75, remark: 'They lend us six models'},
  },
  {type: 2, lead: 101, ago: 50, took: 180, place: 'Haridwar Junction', expense: '480'},
  {type: 1, lead: 133, took: 30, person: 'Mr. Negi', mobile: '', purpose: '', place: ''},
  {
    type: 1,
    lead: 240,
    ago: 99,
    took: 45,
    place: 'Mall Road, Almora',
    expense: '',
    purpose: 'Sports',
  },
];
/**
 * Place in `visits`, counted from 0. That visit has no `took`, so it still runs; this number has
 * to move along when the list is reordered.
 */
export const endedMeanwhile = 1;

export const taskStatuses = choices('Completed, Pending, Overdue, In Progress, On Hold');

type Task = {
  name: string;
  text?: string;
  /** places among the staff; 0 is the sample teacher */
  by: number;
  to: number;
  priority?: number;
  status: number;
  ago: number;
  /**
   * A bare file name or JSON text: `{}` parses but names no file, and `{"filename":` breaks off,
   * so JSON.parse throws on it.
   */
  file?: string;
  comments?: {by: number; ago: number; text: string; file?: string}[];
};

/**
 * Five tasks go to place 0, two come from it, and the last has 0 on both sides, so it fits both
 * directions.
 */
export const tasks: Task[] = [
  {
    ...{name: 'Seating plan for the half-yearly examination', by: 3, to: 0, priority: 1, status: 2},
    ...{
      ago: 2,
      file: 'sports-day.png',
      text: 'Twelve rooms, thirty pupils each, no class side by side.',
    },
    comments: [
      {by: 3, ago: 2, text: 'Last year’s plan is attached.', file: 'seating-plan.pdf'},
      {by: 0, ago: 1, text: 'Rooms 4 and 5 are being painted. May I use the library?'},
    ],
  },
  {name: 'Order new atlases', by: 5, to: 0, priority: 2, status: 4, ago: 4, file: '{}'},
  {
    name: 'Check the first-aid boxes',
    by: 2,
    to: 0,
    priority: 3,
    status: 1,
    ago: 12,
    file: '{"filename":',
  },
  {name: 'Speech for the annual day', by: 4, to: 0, priority: 9, status: 3, ago: 20},
  {name: 'Notice board of the staff room', by: 6, to: 0, priority: 3, status: 5, ago: 31},
  {
    ...{name: 'Collect the library cards of Class X', by: 0, to: 4, priority: 2, status: 2, ago: 1},
    ...{text: 'Before the holidays, please.', file: 'list-of-cards.pdf'},
  },
  {name: 'Judge the debate on Friday', by: 0, to: 2, priority: 1, status: 4, ago: 3},
  {name: 'Correct the question papers', by: 0, to: 0, priority: 1, status: 2, ago: 5},
];
