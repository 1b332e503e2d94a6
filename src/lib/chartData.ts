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
