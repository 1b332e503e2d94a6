/** JSON within an answer. Some servers put a stray backslash into it. Fails for a damaged text. */
export const readJsonText = (
  text: string,
  repaired = (damaged: string) => damaged.replace('\\', ''),
): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return JSON.parse(repaired(text));
  }
};

/** Some servers leave single backslashes in the path of a file. */
const doubled = (damaged: string) => damaged.replace(/\\(?!["\\/bfnrtu])/g, '\\\\');

/** What the JSON text of a file holds, nothing when it is damaged. */
export const readJson = (value: string): unknown => {
  try {
    return readJsonText(value, doubled);
  } catch {
    return undefined;
  }
};

/** The same for what may have come as a record or list itself. Any other text stays one. */
export const readIfJson = (value: unknown) =>
  typeof value === 'string' && /^\s*[[{]/.test(value) ? readJson(value) : value;
