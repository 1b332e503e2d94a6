import {Image, Pressable, StyleSheet, Text, View} from 'react-native';

import noReports from '@/Assets/Images/EmptyReports.png';
import reportIcon from '@/Assets/Images/otherReport.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {ListBody} from '@/components/states/ListBody';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useLoad} from '@/components/states/useLoad';
import type {OtherReportRecord} from '@/contract/home';
import type {ScreenProps} from '@/navigation/params';
import {openAddress} from '@/platform/openAddress';
import {useAppSelector} from '@/Store/hooks';
import {Colors, FontFamily, FontSize} from '@/styling/variables';

import {fetchOtherReportData} from './otherReportService';

const ReportRow = ({reportname, fromdate, uptodate, report}: OtherReportRecord) => (
  <View style={styles.row}>
    <Image source={reportIcon} style={styles.icon} />
    <View style={styles.texts}>
      <Text style={styles.name}>{reportname}</Text>
      <Text style={styles.period}>
        {fromdate || 'NA'} | {uptodate || 'NA'}
      </Text>
    </View>
    <Pressable
      accessibilityRole="link"
      hitSlop={{top: 12, bottom: 12, left: 8, right: 14}}
      onPress={() => void openAddress(report)}
      style={({pressed}) => pressed && styles.pressed}
    >
      <Text style={styles.link}>View Details</Text>
    </Pressable>
  </View>
);

/** Reports that the school publishes on pages of their own. */
export default function OtherReports({navigation}: ScreenProps<'OtherReports'>) {
  const studentid = useAppSelector(state => state.dashboard.dashboardData?.studentid) ?? '';
  const {data, ...load} = useLoad(() => fetchOtherReportData(studentid));
  return (
    <View style={styles.page}>
      <ActionHeader heading={useFeatureTitle('onlinereport')} navigation={navigation} />
      <ListBody
        {...load}
        rows={data?.data?.resultArray}
        renderRow={report => <ReportRow {...report} />}
        contentContainerStyle={styles.list}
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
  page: {flex: 1, backgroundColor: Colors.white},
  list: {paddingTop: 14, paddingBottom: 20},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    marginBottom: 12,
    padding: 14,
    borderWidth: 1,
    borderColor: '#0F26411F',
    borderRadius: 10,
  },
  icon: {width: 46, height: 46},
  texts: {flex: 1, gap: 4},
  name: {fontFamily: FontFamily.pfBold, fontSize: FontSize.large, color: Colors.text},
  period: {
    fontFamily: FontFamily.sfRegular,
    fontSize: FontSize.small,
    color: Colors.text,
    opacity: 0.65,
  },
  pressed: {opacity: 0.5},
  link: {fontFamily: FontFamily.pfBold, fontSize: FontSize.regular, color: Colors.primaryText},
});
