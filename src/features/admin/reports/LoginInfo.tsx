import {StyleSheet, View} from 'react-native';

import {GroupedBarChart} from '@/components/charts/GroupedBarChart';
import {groupedBarChartData} from '@/components/charts/reportChart';
import {ReportTable} from '@/components/charts/ReportTable';
import {HeaderWithOutIcon} from '@/components/headers/HeaderWithOutIcon';
import {TabPages} from '@/components/lists/TabPages';
import {BodyState} from '@/components/states/BodyState';
import {PageBody} from '@/components/states/PageBody';
import type {ScreenProps} from '@/navigation/params';
import {partOf} from '@/services/http/partOf';
import {globalStyles} from '@/styling/shared';
import {deviceColours} from '@/styling/statusColours';

import {DateChangeView} from '../DateChangeView';
import {HeaderView} from './HeaderView';
import {fetchUserLoginInfo} from './reportService';
import {dayLabels, reportRows, useWeek} from './week';

/** For administrators: how many teachers and students signed in on seven days, and with what. */
export default function LoginInfo({navigation}: ScreenProps<'LoginInfo'>) {
  const {data, pick, ...load} = useWeek(todate =>
    partOf(fetchUserLoginInfo({daycount: '7', todate}), reply => reply.data),
  );
  const {categoryArray, seriesArray, studentseriesArray} = data?.report ?? {};
  const days = dayLabels(categoryArray);
  const teachers = seriesArray ?? [];
  const names = teachers.map(({name = ''}) => name);
  const reports = [
    {title: 'Teacher Login Info', series: teachers},
    {title: 'Student Login Info', series: studentseriesArray ?? []},
  ];
  const page = (renderReport: (report: (typeof reports)[number]) => React.ReactElement) => (
    <PageBody
      {...load}
      busy={false} // the button with the week tells it
      data={data}
      contentContainerStyle={styles.page}
      empty={{message: 'No Data Found'}}
    >
      {({label, todate}) => (
        <>
          <View style={styles.line}>
            <DateChangeView label={label} day={todate} busy={load.busy} onPick={pick} />
          </View>
          {reports.map(report => (
            <View key={report.title} style={styles.report}>
              <HeaderView text={report.title} />
              {renderReport(report)}
            </View>
          ))}
        </>
      )}
    </PageBody>
  );
  return (
    <View style={globalStyles.page}>
      <HeaderWithOutIcon text3="User Login Info" onPress={navigation.goBack} />
      {data ? (
        <TabPages tabs={['Chart View', 'Table View']}>
          {page(({title, series}) => (
            <GroupedBarChart
              comeFrom="loginInfo"
              chartData={groupedBarChartData(`${title}.`, days, series, deviceColours)}
            />
          ))}
          {page(({series}) => (
            <ReportTable
              columns={['Date', ...names]}
              rows={reportRows(days, names, series)}
              columnWidth={90}
            />
          ))}
        </TabPages>
      ) : (
        <BodyState {...load} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {gap: 12, padding: 16},
  line: {flexDirection: 'row'},
  report: {gap: 12},
});
