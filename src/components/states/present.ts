/**
 * A list of the server's without the `null` among its rows: for what draws, filters or searches it. An
 * empty one may arrive as an empty text.
 */
export const present = <Row>(rows: readonly Row[] | null | undefined) =>
  (Array.isArray(rows) ? (rows as readonly Row[]) : []).filter(
    row => row !== null && row !== undefined,
  ) as NonNullable<Row>[];
