import {searchCirculars} from '@/components/circulars/searchCirculars';
import type {CircularRecord} from '@/contract/messages';
import {parseDay} from '@/lib/dates';
import {monthNames} from '@/lib/days';

/** Either what the user typed or a month's name, of whatever year; the last one chosen counts. */
export type CircularFilter = {text?: string; month?: string};

export const filterCirculars = (
  circulars: readonly CircularRecord[],
  {text = '', month}: CircularFilter,
) =>
  searchCirculars(circulars, text).filter(
    circular => !month || monthNames[parseDay(circular.createdon)?.month() ?? -1] === month,
  );
