/**
 * Servers write `null` where they know nothing; the contract's types say `?`. Takes such fields out
 * of a freshly read value, at any depth. A list keeps its `null` rows: some pair with another list.
 */
export const withoutNulls = <T>(value: T): T => {
  if (Array.isArray(value)) {
    value.forEach(withoutNulls);
  } else if (typeof value === 'object' && value !== null) {
    const record = value as Record<string, unknown>;
    for (const name of Object.keys(record)) {
      if (record[name] === null) {
        delete record[name];
      } else {
        withoutNulls(record[name]);
      }
    }
  }
  return value;
};

/** A record whose lists have no `null` rows, for choice lists and others that stand by themselves. */
export const withoutNullRows = <T extends object>(record: T): T =>
  Object.fromEntries(
    Object.entries(record).map(([name, value]) => [
      name,
      Array.isArray(value) ? value.filter(row => row !== null) : value,
    ]),
  ) as T;
