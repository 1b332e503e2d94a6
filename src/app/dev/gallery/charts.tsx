/*
 * Shows the charts and the report table with made-up figures. A small generator turns names into
 * daily amounts, groupedBarChartData shapes them for the charts, and the wide table reads the same
 * fees directly. The amounts come from a formula instead of a random source, so every render shows
 * the same ones.
 */
import {ChartLegend, GroupedBarChart} from '@/components/charts/GroupedBarChart';
import {groupedBarChartData} from '@/components/charts/reportChart';
import {ReportTable} from '@/components/charts/ReportTable';
import {deviceColours} from '@/styling/statusColours';

import {Sample, SamplePage} from './Sample';

const days = ['04 Jun', '05 Jun', '06 Jun', '07 Jun', '08 Jun', '09 Jun', '10 Jun'];
const modes = ['Total', 'Cash', 'Cheque', 'Online', 'Card', 'Other'];
/**
 * Gives each name one amount for each day, as text with two decimals. With size 3, the second name
 * on the third day gets (2 * 37 + 1 * 53) % 97 = 30, then 30 * 3 + 0.5, so '90.50'.
 */
const series = (names: string[], size: number) =>
  names.map((name, at) => ({
    name,
    data: days.map((_, day) => (((day * 37 + at * 53) % 97) * size + 0.5).toFixed(2)),
  }));
const logins = groupedBarChartData('', days, series(['Mobile', 'Computer'], 3), deviceColours);
/**
 * Keeps the order of modes, because the wide table heads its columns with modes and fills the
 * cells from fees by position.
 */
const fees = series(modes, 1250);

export default function ChartsPage() {
  // The detail can be missing, and the defaults still give the legend two arrays.
  const {legend_list = [], color_list = []} = logins.detail ?? {};
  return (
    <SamplePage>
      <Sample name="GroupedBarChart: two series, legend in the heading">
        <ChartLegend names={legend_list} colours={color_list} />
        <GroupedBarChart chartData={logins} comeFrom="loginInfo" />
      </Sample>
      <Sample name="Four series">
        <GroupedBarChart chartData={groupedBarChartData('Fee Info.', days, fees.slice(0, 4))} />
      </Sample>
      <Sample name="Six series scroll sideways">
        <GroupedBarChart height={220} chartData={groupedBarChartData('Fee Info.', days, fees)} />
      </Sample>
      <Sample name="Nothing yet">
        <GroupedBarChart height={60} chartData={{}} />
      </Sample>
      <Sample name="ReportTable">
        <ReportTable
          columnWidth={90}
          columns={['Date', 'Computer', 'Mobile']}
          rows={days.slice(0, 3).map((day, at) => [day, at * 12, at ? 7 : undefined])}
        />
      </Sample>
      <Sample name="ReportTable, wider than the screen">
        <ReportTable
          columns={['Date', ...modes]}
          rows={days.map((day, at) => [day, ...fees.map(({data}) => data[at])])}
          total={['Total', ...modes.map((_, at) => at * 1000)]}
        />
      </Sample>
    </SamplePage>
  );
}
