import {Image, StyleSheet, Text, View} from 'react-native';

import noReports from '@/Assets/Images/EmptyReports.png';
import reportIcon from '@/Assets/Images/otherReport.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {ListCard} from '@/components/lists/ListCard';
import {ListBody} from '@/components/states/ListBody';
import {useLoad} from '@/components/states/useLoad';
import type {OtherReportRecord} from '@/contract/home';
import type {ScreenProps} from '@/navigation/params';
import {openAddress} from '@/platform/openAddress';
import {useAppSelector} from '@/Store/hooks';
import {useStudent} from '@/Store/people';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';

import {fetchOtherReportData} from './otherReportService';

const ReportRow = ({reportname, fromdate, uptodate, report}: OtherReportRecord) => {
  const isLarge = useLargeLetters();
  const link = <Text style={texts.link}>View Details</Text>;
  return (
    <ListCard isRow onPress={() => void openAddress(report)}>
      <Image source={reportIcon} style={styles.icon} />
      <View style={styles.texts}>
        <Text style={texts.name}>{reportname}</Text>
        <View style={styles.period}>
          <Text style={texts.small}>{fromdate || 'NA'} | </Text>
          <Text style={texts.small}>{uptodate || 'NA'}</Text>
        </View>
        {isLarge && link}
      </View>
      {!isLarge && link}
    </ListCard>
  );
};

/** A school may list this screen twice, each time with a name for other reports. */
const useTitle = () =>
  useAppSelector(({dashboard}) =>
    dashboard.othersDataList
      .filter(({app_id}) => app_id === 'onlinereport')
      .map(({application_name}) => application_name)
      .join(' '),
  );

/** Reports that the school publishes on pages of their own. */
export default function OtherReports({navigation}: ScreenProps<'OtherReports'>) {
  const {studentid} = useStudent();
  const {data, ...load} = useLoad(() => fetchOtherReportData(studentid));
  return (
    <View style={globalStyles.page}>
      <ActionHeader heading={useTitle()} navigation={navigation} />
      <ListBody
        {...load}
        rows={data?.data?.resultArray}
        renderRow={report => <ReportRow {...report} />}
        empty={{
          imgSource: noReports,
          heading: 'no other report data FOUND!',
          subheading: 'What are you looking for that has not added yet, So Check back soon.',
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  icon: {width: 46, height: 46},
  texts: {flex: 1, gap: 4},
  // a date stays whole
  period: {flexDirection: 'row', flexWrap: 'wrap'},
});
