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
