import {shade} from './schoolColour';

/*
 * Colours that several files share, by what they are for; `Colors` is the theme's base. What the first screen
 * doesn't need, such as statuses, stands in `statusColours.ts`, and a colour that one file needs in that file.
 */

/** Thin lines; `Colors.line` is the usual one. */
export const lineColours = {
  /** between people, and above the foot of a page */
  faint: '#0F26410F',
  /** around and between fees */
  fee: '#0F26411F',
  /** around files and facts, and across a text */
  frame: '#0F264126',
  /** around fields to type in */
  field: '#70707033',
  /** around what is not yet chosen or filled in */
  open: '#0F264133',
};

/** In a `boxShadow`. */
export const shadowColours = {
  card: 'rgba(15, 38, 65, 0.12)',
  /** round buttons over a page */
  floating: 'rgba(15, 38, 65, 0.25)',
  /** what lies over a card or a picture */
  strong: 'rgba(15, 38, 65, 0.3)',
};

/** Behind pop-ups. */
export const backdropColours = {
  usual: 'rgba(19, 57, 101, 0.8)',
  menu: 'rgba(19, 57, 101, 0.3)',
  choice: '#00000055',
  calendar: '#000000AA',
};

/** What lets a picture or a dark ground through. */
export const veilColours = {
  /** under white words and signs on a picture */
  picture: 'rgba(15, 38, 65, 0.65)',
  /** over the photo that stands for further ones */
  morePhotos: 'rgba(15, 38, 65, 0.6)',
  /** the search field and the progress in dark headers */
  header: '#00000033',
  /** on the dark side menu */
  menu: 'rgba(255, 255, 255, 0.15)',
  white: 'rgba(255, 255, 255, 0.75)',
  /** where white fades out */
  whiteEnd: 'rgba(255, 255, 255, 0)',
};

export const groundColours = {
  /** locked fields, counts */
  grey: '#F5F7F9',
  /** the heading and the sum of a table */
  tableBand: '#E8EDF2',
  /** a photo on its way */
  photo: '#EAF1F7',
  /** what the user should know: old data, unsaved marks */
  notice: '#FFF1DE',
  refusal: '#FDEAEA',
  leaveHead: shade('#F0FBFF'),
  /** the heads of cards: solved or ended, and still running */
  doneHead: '#D6F9D2',
  runningHead: '#FFE1E1',
};

export const buttonColours = {
  /** the way back beside a blue button */
  grey: 'rgba(15, 38, 65, 0.1)',
  disabled: 'rgba(15, 38, 65, 0.4)',
  /** a pressed cross, and the letters of a disabled button */
  pale: '#E6EAF0',
  /** a switch that is off, an arrow that leads no further */
  off: '#B7C6D8',
};
