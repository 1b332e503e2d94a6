/** A text as searches compare it: whatever its case, and whether "ज़" was written as one character or as two. */
export const comparable = (text: string) =>
  // Android takes its time for each call, and most texts don't need it.
  (/[^\u0000-\u007f]/.test(text) ? text.normalize('NFC') : text).toLowerCase();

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
