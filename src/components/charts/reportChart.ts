import type {ReportSeries} from '@/contract/admin';
import type {GroupedBarChartData} from '@/lib/chartData';
import {seriesColours} from '@/styling/statusColours';
import {Colors} from '@/styling/variables';

/** For series that a chart's own table of colours doesn't name. */
const spare = [
  seriesColours.blue,
  seriesColours.green,
  Colors.themeWarning,
  seriesColours.purple,
  seriesColours.rose,
  seriesColours.brown,
  seriesColours.deepBlue,
  Colors.text,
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
