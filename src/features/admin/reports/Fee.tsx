import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import {GroupedBarChart} from '@/components/charts/GroupedBarChart';
import {groupedBarChartData} from '@/components/charts/reportChart';
import {ReportTable} from '@/components/charts/ReportTable';
import {CollapsibleHeaderLayout} from '@/components/headers/CollapsibleHeaderLayout';
import {TabRow} from '@/components/lists/TabRow';
import {NoChoices} from '@/components/popups/NoChoices';
import {FailureLine} from '@/components/states/BodyState';
import {useLoad} from '@/components/states/useLoad';
import {useReloadIfOld} from '@/components/states/useReloadIfOld';
import type {FeeReport} from '@/contract/admin';
import type {ScreenProps} from '@/navigation/params';
import {partOf} from '@/services/http/partOf';
import {seriesColours} from '@/styling/statusColours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {DateChangeView} from '../DateChangeView';
import {feeReport, fetchTodayfee} from './reportService';
import {TodayFees} from './TodayFees';
import {dayLabels, reportRows, useWeek} from './week';

/** Of the bars, by the place of their series in the report. */
const barColours = [
  ...[Colors.black, seriesColours.green, '#0cc27f', seriesColours.blue],
  ...[seriesColours.deepBlue, seriesColours.purple, seriesColours.rose, seriesColours.brown],
];

const Report = ({report, isTable}: {report: FeeReport; isTable: boolean}) => {
  const days = dayLabels(report.category_array);
  const series = report.admission_array ?? [];
  const names = series.map(({name = ''}) => name);
  const colours = names
    .slice(0, barColours.length)
    .map((name, place) => [name.trim().toLowerCase(), barColours[place]!]);
  return isTable ? (
    <ReportTable columns={['Date', ...names]} rows={reportRows(days, names, series)} />
  ) : (
    <GroupedBarChart
      chartData={groupedBarChartData('Fee Info.', days, series, Object.fromEntries(colours))}
    />
  );
};

/** For administrators: what came in today, and the ways of paying on seven days. */
export default function Fee({navigation}: ScreenProps<'Fee'>) {
  const [tab, setTab] = useState(0);
  const today = useLoad(() => partOf(fetchTodayfee(), ({data}) => data?.payment_array));
  useReloadIfOld(today.reload);
  const {
    data: week,
    pick,
    ...load
  } = useWeek(todate => partOf(feeReport({todate, daycount: '7'}), ({data}) => data));
  const reloadAll = () => {
    void today.reload();
    void load.reload();
  };
  return (
    <CollapsibleHeaderLayout text3="Fee" onPress={navigation.goBack}>
      <TabRow tabs={['Chart View', 'Table View']} selected={tab} onSelect={setTab} />
      <View style={styles.page}>
        <Text accessibilityRole="header" style={styles.heading}>
          Today Fees Collection
        </Text>
        {today.data ? (
          <>
            <FailureLine failure={today.failure} />
            <TodayFees entries={today.data} />
          </>
        ) : (
          <NoChoices load={{...today, reload: reloadAll}} />
        )}
        <View style={styles.line}>
          <Text accessibilityRole="header" style={texts.heading}>
            Fee Details
          </Text>
          {week && (
            <DateChangeView
              label={week.label}
              day={week.todate}
              width={162}
              busy={load.busy}
              onPick={day => pick(day) && void today.reload()}
            />
          )}
        </View>
        {week ? (
          <>
            <FailureLine failure={load.failure} />
            <View style={styles.report}>
              <Report report={week.report} isTable={tab === 1} />
            </View>
          </>
        ) : (
          <NoChoices load={{...load, reload: reloadAll}} />
        )}
      </View>
    </CollapsibleHeaderLayout>
  );
}

const styles = StyleSheet.create({
  page: {gap: 12, paddingVertical: 16},
  heading: {...texts.heading, marginHorizontal: 16},
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    marginTop: 8,
    marginHorizontal: 16,
  },
  report: {marginHorizontal: 16},
});
