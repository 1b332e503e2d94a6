import {shade} from '@/styling/schoolColour';
import {Colors} from '@/styling/variables';

const shared = {
  blue: shade('#17b8f5'),
  black: '#000000',
  dark_volite: '#7163F6',
  bg_volite: '#775DFF33',
  white: Colors.white,
  title_color: '#787f8a',
  value_color: Colors.text,
  desc_color: '#0f264199',
  approved_box_color: '#effee7',
  approved_outline_color: Colors.themeSuccess,
  reject_box_color: '#fdeaea',
  reject_outline_color: Colors.error,
  modal_bg: 'rgba(19, 57, 101, 0.3)',
  black_transprent: '#00000055',
};

/** Colours of statuses, badges and texts on most screens. */
export const StatusPalette = {
  ...shared,
  main_bg_color: '#f5f7f9',
  pending_outline_color: Colors.themeWarning,
  pending_box_color: '#F2962533',
};

/** The same for the syllabus screens and the staff forms. */
export const ButtonStatusPalette = {...shared, buttonColor: Colors.primary};

const chip = (color: string, tint: string) => ({
  color,
  backgroundColor: `${tint}1A`,
  borderColor: `${tint}4D`,
});

/** Looks of a `StatusChip`, whose small letters can be read, for a screen's own table of statuses. */
export const chipColours = {
  good: chip('#23700A', Colors.themeSuccess),
  waiting: chip('#8F5200', Colors.themeWarning),
  bad: chip('#C21D1D', Colors.error),
  info: chip('#5B3FE0', Colors.themeInfo),
  open: chip(shade('#00648A'), Colors.primary),
};

export type CardColours = {backgroundColor: string; textColor: string};

const cardColours: CardColours[] = [
  {backgroundColor: 'rgba(119, 93, 255, 0.06)', textColor: Colors.themeInfo},
  {backgroundColor: 'rgba(242, 150, 37, 0.06)', textColor: Colors.themeWarning},
  {backgroundColor: 'rgba(58, 188, 0, 0.06)', textColor: Colors.themeSuccess},
];
const lastColours = {backgroundColor: 'rgba(235, 85, 255, 0.06)', textColor: Colors.themePink};

/** The colour pair of the n-th card of a list, counted from 0. */
export const getColor = (index: number): CardColours => cardColours[index % 4] ?? lastColours;
