import type {ChipColours} from '@/components/lists/StatusChip';
import type {StudentAttendanceStatus} from '@/contract/employee';
import {Colors} from '@/styling/variables';

import type {Order, RosterRow} from './rosterView';

/** A status in words, and the colours that carry it. */
export type StatusLook = {text: string; colours: ChipColours};

/** How a kind of roster looks and what a mark writes: all in which the rosters differ. */
export type RosterLook<Row extends RosterRow> = {
  heading: string;
  searchPlaceholder: string;
  /** the names of the two boxes while nothing is chosen in them */
  sortLabel: string;
  filterLabel: string;
  /** the first entry of the filter, which shows everybody */
  filterAll?: string;
  saveTitle: string;
  question: string;
  /** three in a line when it opens */
  isGrid: boolean;
  /** Search, filter and order end each other, and a mark or the cross of a pop-up ends them all. */
  isOneByOne: boolean;
  orders: readonly Order<Row>[];
  /** the lines under a name */
  facts: (row: Row, isGrid: boolean) => readonly string[];
  /** the chip on a card, and the card's own colours */
  chip: (row: Row, status?: StudentAttendanceStatus) => StatusLook;
  card: (
    row: Row,
    status?: StudentAttendanceStatus,
  ) => {borderColor: string; backgroundColor: string};
  filterName: (status: StudentAttendanceStatus) => string;
  /** the status where it is given */
  choice: (status: StudentAttendanceStatus) => StatusLook;
  /** the status where the marks are counted; `color` is that of the number */
  count: (status: StudentAttendanceStatus) => ChipColours;
  mark: (status: StudentAttendanceStatus) => Partial<Row>;
};

/** Letters that can be read on one of the strong colours of statuses. */
export const on = (backgroundColor: string, color = Colors.text): ChipColours => ({
  color,
  backgroundColor,
});

export const known = (value: string | number | null | undefined) =>
  value === undefined || value === null || value === '' ? 'NA' : String(value);
