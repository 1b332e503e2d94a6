import {searchedFields} from '@/components/circulars/CircularSearchResults';
import type {CircularRecord} from '@/contract/messages';
import {parseDay} from '@/lib/dates';
import {monthNames} from '@/lib/days';
import {matchesText} from '@/lib/matchesText';

/** Either what the user typed or a month's name, of whatever year; the last one chosen counts. */
export type CircularFilter = {text?: string; month?: string};

export const filterCirculars = (
  circulars: readonly CircularRecord[],
  {text = '', month}: CircularFilter,
) =>
  circulars.filter(
    circular =>
      matchesText(circular, searchedFields, text) &&
      (!month || monthNames[parseDay(circular.createdon)?.month() ?? -1] === month),
  );
