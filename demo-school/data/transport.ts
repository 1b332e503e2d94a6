/** Where the buses stop, in the order of their round. */
export const stops = [
  'Clock Tower',
  'Survey Chowk',
  'Race Course',
  'Rispana Bridge',
  'Nehru Colony',
  'Ballupur Chowk',
];
