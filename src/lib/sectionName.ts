/** What a section is called: every class has an "A", so its full name where the school gives one. */
export const sectionName = ({fullname, name}: {fullname?: string; name?: string}) =>
  fullname || name;
