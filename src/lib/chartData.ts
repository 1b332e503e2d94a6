import type {ReportSeries} from '@/contract/admin';

import {withoutCommas} from './numberOf';

type Value = number | string | undefined;

/** What a `GroupedBarChart` draws; `{}` as long as nothing has arrived. */
export type GroupedBarChartData = {
  title?: string;
  detail?: {
    /** one group of bars each */
    time_value_list: string[];
    /** one bar of each group */
    legend_list: string[];
    color_list: string[];
    /** by series and label */
    dataset: Record<string, Record<string, Value>>;
  };
};

/** For series that a chart's own table of colours doesn't name. */
const spare = [
  '#0C82C2',
  '#68B747',
  '#F29625',
  '#AB1A9C',
  '#D63C63',
  '#61200C',
  '#1930E0',
  '#0F2641',
];

/** A series keeps the colour of its name (in small letters), whatever its place in the reply. */
export const coloursOf = (names: string[], colours: Record<string, string> = {}) => {
  const free = spare.filter(colour => !Object.values(colours).includes(colour));
  let next = 0;
  return names.map(name => colours[name.trim().toLowerCase()] ?? free[next++ % free.length]!);
};

/** A report's labels and series as chart data. */
export const groupedBarChartData = (
  title: string,
  labels: string[],
  series: ReportSeries[],
  colours?: Record<string, string>,
): GroupedBarChartData => {
  const legend_list = series.map(({name = ''}) => name);
  const valuesOf = ({data = []}: ReportSeries) =>
    Object.fromEntries(labels.map((label, index) => [label, data[index] ?? undefined]));
  return {
    title,
    detail: {
      time_value_list: labels,
      legend_list,
      color_list: coloursOf(legend_list, colours),
      dataset: Object.fromEntries(series.map(each => [each.name ?? '', valuesOf(each)])),
    },
  };
};

/** The whole number at the start of a value; undefined where there is none. */
export const wholeNumber = (value: Value) => {
  const number = parseInt(withoutCommas(value), 10);
  return Number.isNaN(number) ? undefined : number;
};

/** Round steps up to the highest value, four or five of them. */
export const axisSteps = (highest: number) => {
  const rough = Math.max(highest, 4) / 4;
  const size = 10 ** Math.floor(Math.log10(rough));
  const step = Math.ceil([1, 2, 2.5, 5, 10].find(each => each * size >= rough)! * size);
  return Array.from({length: Math.ceil(Math.max(highest, 4) / step) + 1}, (_, at) => at * step);
};

type Room = {width: number; groups: number; series: number; letters: number; longest: number};

/**
 * How wide a group and its bars are. A bar with its gap must leave room for a line of letters, so many
 * bars make the chart wider than the screen. `longest` is the room that the longest label needs.
 */
export const barLayout = ({width, groups, series, letters, longest}: Room) => {
  const between = series === 3 ? 0.1 : 0.2;
  const pitch = (1 - between) / Math.max(series, 1);
  const bar = series <= 4 ? pitch - 0.1 : pitch * 0.6;
  const group = Math.max(width / Math.max(groups, 1), letters / pitch, longest);
  return {group, pitch: pitch * group, bar: bar * group, start: (between * group) / 2};
};
