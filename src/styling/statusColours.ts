import {backdropColours, groundColours} from './colours';
import {shade} from './schoolColour';
import {Colors} from './variables';

/* What tells a status, a subject or a series of a chart, and the palettes of older screens. */

/** Strong fills of statuses, the same in every school. */
export const statusFills = {
  /** present, ended, not urgent */
  good: '#59D84B',
  /** absent, running, urgent */
  bad: '#FF515D',
  /** half a day, out of the campus */
  partly: '#00B2F4',
};

/** A pupil's card where attendance is marked. */
export const rosterColours = {
  present: {
    colour: statusFills.good,
    border: `${statusFills.good}80`,
    background: '#8AE3800D',
  },
  absent: {colour: statusFills.bad, border: `${statusFills.bad}80`},
  leave: {
    colour: Colors.themeWarning,
    border: `${Colors.themeWarning}80`,
    background: `${Colors.themeWarning}1A`,
  },
};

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

/** Solid grounds under the letters of `chipColours`. */
export const paleColours = {
  good: '#E0F4D8',
  waiting: '#FDEFDD',
  info: '#EAE8FF',
  open: shade('#D8F3FD'),
};

/** A fee that is due. */
export const dueFrame = {
  borderColor: `${Colors.errorLight}80`,
  backgroundColor: `${Colors.errorLight}0F`,
};

/** Of rows that take turns. */
export const rowColours = {green: '#8FD96F', red: '#FF737D'};

/** The heads of subjects and results, in turn. */
export const subjectTints = [shade('#EAF7FE'), '#FFF5E8', '#EFFBEA', '#F4F0FF', '#FDEFFF'];

/** The series of charts, the same in every school. */
export const seriesColours = {
  sky: '#00B2F4',
  blue: '#0C82C2',
  deepBlue: '#1930E0',
  green: '#68B747',
  purple: '#AB1A9C',
  rose: '#D63C63',
  brown: '#61200C',
};

/** Bars and dots have the colour of the device's name. */
export const deviceColours = {computer: Colors.black, mobile: seriesColours.green};

const shared = {
  blue: shade('#17b8f5'),
  black: Colors.black,
  dark_volite: '#7163F6',
  bg_volite: '#775DFF33',
  white: Colors.white,
  title_color: '#787f8a',
  value_color: Colors.text,
  desc_color: '#0f264199',
  approved_box_color: '#effee7',
  approved_outline_color: Colors.themeSuccess,
  reject_box_color: groundColours.refusal,
  reject_outline_color: Colors.error,
  modal_bg: backdropColours.menu,
  black_transprent: backdropColours.choice,
};

/** Colours of statuses, badges and texts on most screens. */
export const StatusPalette = {
  ...shared,
  main_bg_color: groundColours.grey,
  pending_outline_color: Colors.themeWarning,
  pending_box_color: '#F2962533',
};

/** The same for the syllabus screens and the staff forms. */
export const ButtonStatusPalette = {...shared, buttonColor: Colors.primary};

export type CardColours = {backgroundColor: string; textColor: string};

const cardColours: CardColours[] = [
  {backgroundColor: 'rgba(119, 93, 255, 0.06)', textColor: Colors.themeInfo},
  {backgroundColor: 'rgba(242, 150, 37, 0.06)', textColor: Colors.themeWarning},
  {backgroundColor: 'rgba(58, 188, 0, 0.06)', textColor: Colors.themeSuccess},
];
const lastColours = {backgroundColor: 'rgba(235, 85, 255, 0.06)', textColor: Colors.themePink};

/** The colour pair of the n-th card of a list, counted from 0. */
export const getColor = (index: number): CardColours => cardColours[index % 4] ?? lastColours;
