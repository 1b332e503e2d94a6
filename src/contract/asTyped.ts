/**
 * The fields that hold words, even where a server sends an album's name, 1857, as a number. Those that
 * begin with "hide" are switches.
 */
const words =
  /^(?!hide).*(name|title|subject|description|discription|remarks?|reason|message|comments?|address|section|purpose|status|color_code|(phone|contact)(no)?|mobileno)$|^mobile$/i;

/** What holds a list or a record; where there is none, some servers write an empty text. */
const lists = /(ar+a?r?y|list|map|data)$/i;

/**
 * What was just read, as the contract types it: servers write `null` where they know nothing, the types
 * say `?`, and some write a name such as "1857" as a number. It changes the value itself, at any depth.
 * A list keeps its `null` rows: some pair with another list.
 */
export const asTyped = <T>(value: T): T => {
  if (Array.isArray(value)) {
    value.forEach(asTyped);
  } else if (typeof value === 'object' && value !== null) {
    const record = value as Record<string, unknown>;
    for (const name of Object.keys(record)) {
      const field = record[name];
      if (field === null || (field === '' && lists.test(name))) {
        delete record[name];
      } else if (typeof field === 'number') {
        if (words.test(name)) {
          record[name] = String(field);
        }
      } else {
        asTyped(field);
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
