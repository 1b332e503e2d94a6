import type {Dayjs} from 'dayjs';

import type {LibraryIssueRecord} from '@/contract/library';
import {parseDay} from '@/lib/dates';
import {matchesText} from '@/lib/matchesText';
import {chipColours} from '@/styling/statusColours';

export type BookState = 'returned' | 'issued' | 'overdue';

/** Without a readable due date a book can't be overdue. */
export const stateOf = ({returndate, duedate}: LibraryIssueRecord, today: Dayjs): BookState =>
  returndate ? 'returned' : parseDay(duedate)?.isBefore(today, 'day') ? 'overdue' : 'issued';

export const stateColours = {
  returned: chipColours.good,
  issued: chipColours.waiting,
  overdue: chipColours.bad,
};

/** The colours of a hit of the search; whatever else its status says is bad news. */
export const hitColours = (status = '') =>
  ({Available: chipColours.good, Issued: chipColours.waiting})[status] ?? chipColours.bad;

export type BookFilter = 'in' | 'out' | 'both';

/** What a list shows is decided by whatever the user did last: a search or a filter. */
export type Narrowing = {text: string} | {filter: BookFilter};

export const narrowed = (books: readonly LibraryIssueRecord[], by: Narrowing) =>
  books.filter(book =>
    'text' in by
      ? matchesText(book, ['bookname'], by.text) ||
        // Accession numbers tell AB-12 from ab-12.
        book.accessionno?.includes(by.text.trim())
      : by.filter === 'both' || (by.filter === 'in') === Boolean(book.returndate),
  );
