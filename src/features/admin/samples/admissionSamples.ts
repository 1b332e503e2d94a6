/** What the admission screens show until the school tells its own figures. */
export const statuses = [
  ['28', 'enquiry'],
  ['21', 'forSale'],
  ['17', 'Registration'],
  ['9', 'Kavita Mehta'],
  ['6', 'Good morning'],
  ['5', 'Imran Khan'],
  ['4', 'Welcome'],
  ['3', 'Pooja Rawat'],
  ['2', 'Thank you'],
] as const;

/**
 * The label comes first, then place runs from 0 to 9, so 7 + place gives '7 Jun' up to '16 Jun',
 * eleven entries in all.
 */
export const days = ['Data & Date', ...Array.from({length: 10}, (_, place) => `${7 + place} Jun`)];
export const values = ['50', '30', '10', '80'];

export const summary = [
  ['Enquiries', '546'],
  ['Form Sale', '384'],
  ['Registrations', '940'],
  ['Admission', '1140'],
] as const;

/**
 * The prefix is joined to each numeral, so 'I' becomes 'Class-I' and the last entry is 'Class-VI'.
 */
export const classes = ['I', 'II', 'III', 'IV', 'V', 'VI'].map(name => `Class-${name}`);

export const applicant = {
  name: 'Ananya Deshpande',
  father: 'Milind Deshpande',
  mobile: '9837041200',
};
