/** "view NCERT books" as "View NCERT Books". On iPhones `textTransform` would write "Ncert". */
export const inCapitals = (text: string) =>
  text.replace(/(^|[\s(/-])\S/g, first => first.toUpperCase());
