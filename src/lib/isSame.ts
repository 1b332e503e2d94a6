/** Whether two values from the server's JSON say the same. */
export const isSame = (one: unknown, other: unknown): boolean => {
  if (one === other || !one || !other || typeof one !== 'object' || typeof other !== 'object') {
    return one === other;
  }
  const fields = Object.entries(one);
  return (
    fields.length === Object.keys(other).length &&
    fields.every(([field, value]) => isSame(value, (other as Record<string, unknown>)[field]))
  );
};
