const shared = {
  blue: '#17b8f5',
  black: '#000000',
  dark_volite: '#7163F6',
  bg_volite: '#775DFF33',
  white: '#ffffff',
  title_color: '#787f8a',
  value_color: '#0f2641',
  desc_color: '#0f264199',
  approved_box_color: '#effee7',
  approved_outline_color: '#3abc00',
  reject_box_color: '#fdeaea',
  reject_outline_color: '#fc2828',
  modal_bg: 'rgba(19, 57, 101, 0.3)',
  black_transprent: '#00000055',
};

/** Colours of statuses, badges and texts on most screens. */
export const StatusPalette = {
  ...shared,
  main_bg_color: '#f5f7f9',
  pending_outline_color: '#F29625',
  pending_box_color: '#F2962533',
};

/** The same for the syllabus screens and the staff forms. */
export const ButtonStatusPalette = {...shared, buttonColor: '#00B2F4'};

const chip = (color: string, tint: string) => ({
  color,
  backgroundColor: `${tint}1A`,
  borderColor: `${tint}4D`,
});

/** Looks of a `StatusChip`, whose small letters can be read, for a screen's own table of statuses. */
export const chipColours = {
  good: chip('#23700A', '#3ABC00'),
  waiting: chip('#8F5200', '#F29625'),
  bad: chip('#C21D1D', '#FC2828'),
  info: chip('#5B3FE0', '#775DFF'),
};

export type CardColours = {backgroundColor: string; textColor: string};

const cardColours: CardColours[] = [
  {backgroundColor: 'rgba(119, 93, 255, 0.06)', textColor: '#775DFF'},
  {backgroundColor: 'rgba(242, 150, 37, 0.06)', textColor: '#F29625'},
  {backgroundColor: 'rgba(58, 188, 0, 0.06)', textColor: '#3ABC00'},
];
const lastColours = {backgroundColor: 'rgba(235, 85, 255, 0.06)', textColor: '#EB55FF'};

/** The colour pair of the n-th card of a list, counted from 0. */
export const getColor = (index: number): CardColours => cardColours[index % 4] ?? lastColours;
