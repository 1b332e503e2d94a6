/** A list to choose from: where a name stands twice, what tells the two apart stands behind it. */
export const toldApart = <Row extends {name?: string}>(
  rows: readonly Row[] | undefined,
  fact: keyof Row,
): Row[] => {
  const known = new Set<string | undefined>();
  const twice = new Set<string | undefined>();
  rows?.forEach(({name}) => (known.has(name) ? twice : known).add(name));
  return (rows ?? []).map(row =>
    twice.has(row.name) && row[fact] ? {...row, name: `${row.name} (${String(row[fact])})`} : row,
  );
};
