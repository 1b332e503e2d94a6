import {searchedFields} from '@/components/circulars/CircularSearchResults';
import {monthNames} from '@/components/popups/days';
import {parseDay} from '@/components/text/dates';
import {matchesText} from '@/components/text/matchesText';
import type {CircularRecord} from '@/contract/messages';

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
