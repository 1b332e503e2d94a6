/** A list of the server's without the `null` among its rows: for what draws, filters or searches it. */
export const present = <Row>(rows: readonly Row[] | null | undefined) =>
  (rows ?? []).filter(row => row !== null && row !== undefined) as NonNullable<Row>[];
