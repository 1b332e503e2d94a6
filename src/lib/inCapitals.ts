/** "view NCERT books" as "View NCERT Books". On iPhones `textTransform` would write "Ncert". */
export const inCapitals = (text: string) =>
  text.replace(/(^|[\s(/-])[^\s(/-]/g, first => first.toUpperCase());
