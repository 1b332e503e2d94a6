/** For lists that only their reader knows as such: some servers write a sentence or `{}` in place of an empty one. */
export const listOf = <Row>(list: readonly Row[] | null | undefined): readonly Row[] =>
  Array.isArray(list) ? (list as readonly Row[]) : [];
