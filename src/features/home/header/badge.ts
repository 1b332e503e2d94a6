/** The number on the bell; none for an empty list. */
export const badgeText = (count: number) =>
  count > 99 ? '99+' : count > 0 ? String(count) : undefined;
