/** A sorted copy: numbers go by their value, texts letter by letter with capitals first, equal rows as they stood. */
export const sortedBy = <Row>(rows: readonly Row[], keyOf: (row: Row) => string | number) =>
  [...rows].sort((row, next) => {
    const [one, other] = [keyOf(row), keyOf(next)];
    return one < other ? -1 : Number(one > other);
  });
