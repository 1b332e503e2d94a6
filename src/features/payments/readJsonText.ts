/** A record that travels as JSON text. Some servers put a stray backslash into it. */
export const readJsonText = <Value>(text: string): Value => {
  try {
    return JSON.parse(text) as Value;
  } catch {
    return JSON.parse(text.replace('\\', '')) as Value;
  }
};
