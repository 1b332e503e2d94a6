/** Words parted by one space each. Those that are stay: to replace every space takes ten times as long. */
export const singleSpaces = (text: string) => text.replace(/\s\s+|[^\S ]/g, ' ');
