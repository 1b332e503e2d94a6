import type {Dayjs} from 'dayjs';

import {today} from '../core/dates';

/** Figures that are the same each time for a day, and none for days to come. */
const figure = (day: Dayjs, seed: number, highest: number) => {
  const wave =
    Math.sin(Math.floor(day.valueOf() / 86400000) * 12.9898 + seed * 78.233) * 43758.5453;
  const share = wave - Math.floor(wave);
  return day.isAfter(today()) || day.day() === 0 ? 0 : Math.round(highest * (0.2 + 0.8 * share));
};

/** Ways of paying in the order in which the school names them; some amounts travel as texts. */
export const feeModes = [
  {name: 'Cash', colour: '#FDEFDD', highest: 38000, isText: false},
  {name: 'Cheque', colour: '#EAE8FF', highest: 64000, isText: true},
  {name: 'Total', colour: '#E0F4D8', highest: 0, isText: false},
  {name: 'Online', colour: '#D8F3FD', highest: 152000, isText: true},
  {name: 'Card', colour: '#FFE3EC', highest: 27000, isText: false},
  {name: 'Other', colour: '#E6EEF5', highest: 4200, isText: true},
];

const paise = (name: string, day: Dayjs) => {
  const mode = feeModes.findIndex(each => each.name === name);
  const rupees = figure(day, mode, feeModes[mode]!.highest);
  return rupees * 100 + (rupees % 3 ? 0 : 50 * (rupees > 0 ? 1 : 0));
};

/** What came in on a day in one way of paying, or in all of them under "Total". */
export const collected = (name: string, day: Dayjs) => {
  const names = feeModes.map(mode => mode.name).filter(each => each !== 'Total');
  const sum = (name === 'Total' ? names : [name]).reduce((all, each) => all + paise(each, day), 0);
  const {isText} = feeModes.find(mode => mode.name === name)!;
  return isText ? (sum / 100).toFixed(2) : sum / 100;
};

/** Sign-ins of a day by device; the school names the phones first. */
export const logins = {
  teachers: [
    {name: 'Mobile', on: (day: Dayjs) => figure(day, 11, 120)},
    {name: 'Computer', on: (day: Dayjs) => String(figure(day, 12, 60))},
  ],
  students: [
    {name: 'Mobile', on: (day: Dayjs) => figure(day, 13, 1450)},
    {name: 'Computer', on: (day: Dayjs) => figure(day, 14, 310)},
  ],
};
