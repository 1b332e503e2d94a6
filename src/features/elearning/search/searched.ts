import type {SearchedItem} from '@/contract/elearning';

/** A page's rows as its search takes them: with their kind. */
export const searched = <Row extends object, Type extends SearchedItem['type']>(
  rows: readonly Row[],
  type: Type,
) => rows.map(row => ({...row, type}));
