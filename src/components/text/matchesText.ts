/** Whether a record answers to what the user typed: any of the fields holds it, whatever the case. */
export const matchesText = <Row extends object>(
  record: Row,
  fields: readonly (keyof Row)[],
  text: string,
) => {
  const wanted = text.trim().toLowerCase();
  return (
    !wanted ||
    fields.some(field =>
      String(record?.[field] ?? '')
        .toLowerCase()
        .includes(wanted),
    )
  );
};
