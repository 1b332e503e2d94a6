import {comparable} from '../matchesText';
import {htmlText} from './htmlText';

/**
 * The search of a list whose texts may be HTML: it compares them as they read. What it compares is made
 * once for each row, since a long list is searched at every letter.
 */
export const searchOf = <Row extends object>(
  textsOf: (row: Row) => readonly (string | undefined)[],
) => {
  const known = new WeakMap<Row, string>();
  const comparedOf = (row: Row) => {
    const made =
      known.get(row) ??
      textsOf(row)
        .map(text => comparable(htmlText(text)))
        .join('\n');
    known.set(row, made);
    return made;
  };
  return (rows: readonly Row[], text: string) => {
    const wanted = comparable(text.trim());
    return wanted ? rows.filter(row => comparedOf(row).includes(wanted)) : rows;
  };
};
