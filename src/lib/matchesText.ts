import {singleSpaces} from './singleSpaces';

/** Each sign of a keyboard, and what phones and word processors write in its place. */
export const signs = [
  ["'", /['‘’ʼ]/g],
  ['"', /["“”„]/g],
  ['-', /[-‐‑–—−]/g],
] as const;

/**
 * A text as searches compare it: whatever its case, its kind of quotes, dashes and blanks, and whether
 * "ज़" was written as one character or as two, "1st" with raised letters or without.
 */
export const comparable = (text: string) =>
  // Android takes its time for each call, and most texts don't need it.
  (/[^ -~]| {2}/.test(text)
    ? singleSpaces(
        signs.reduce(
          (folded, [sign, others]) => folded.replace(others, sign),
          text.normalize('NFKC'),
        ),
      )
    : text
  ).toLowerCase();

/** Whether a record answers to what the user typed: any of the fields holds it, whatever the case. */
export const matchesText = <Row extends object>(
  record: Row,
  fields: readonly (keyof Row)[],
  text: string,
) => {
  const wanted = comparable(text.trim());
  return (
    !wanted || fields.some(field => comparable(String(record?.[field] ?? '')).includes(wanted))
  );
};
