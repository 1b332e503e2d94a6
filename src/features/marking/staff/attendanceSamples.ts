import {groupedBarChartData} from '@/components/charts/reportChart';
import {seriesColours} from '@/styling/statusColours';
import {Colors} from '@/styling/variables';

const years = ['2018', '2019', '2020', '2021', '2022'];

/** What the chart shows as long as the school's server has no figures for it. */
export const sampleChart = groupedBarChartData(
  '',
  years,
  [
    {name: 'Present', data: [7200, 6900, 5100, 6200, 7350]},
    {name: 'Absent', data: [3400, 3650, 5200, 4300, 3150]},
    {name: 'Leave', data: [4100, 4300, 3600, 3900, 4050]},
    {name: 'Late', data: [3900, 3700, 3050, 3300, 3800]},
  ],
  {
    present: seriesColours.sky,
    absent: '#1FC44D',
    leave: Colors.themePink,
    late: Colors.themeWarning,
  },
);

const days = ['17 Jan', '18 Jan', '19 Jan', '20 Jan', '21 Jan', '22 Jan'];

/** The same for the table: four rows with the same figures in every column. */
export const sampleTable = {
  range: '17 - 22 Jan, 2022',
  columns: ['Department', 'Total Staff', 'Present', 'Absent', 'Half day', ...days],
  rows: [24, 36, 18, 42].map(figure => Array.from({length: 11}, () => figure)),
};
