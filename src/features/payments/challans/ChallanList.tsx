import {Image, StyleSheet, Text, View} from 'react-native';

import eyeIcon from '@/Assets/Images/blueEye.png';
import challanIcon from '@/Assets/Images/challan-icon.png';
import downloadIcon from '@/Assets/Images/download-theme-icon.png';
import noChallans from '@/Assets/Images/EmptyReports.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {ListCard} from '@/components/lists/ListCard';
import {ListBody} from '@/components/states/ListBody';
import {useLoad} from '@/components/states/useLoad';
import type {FeeChallanRecord} from '@/contract/fees';
import type {AppNavigation} from '@/navigation/params';
import {openAddress} from '@/platform/openAddress';
import {useStudent} from '@/Store/people';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {FeeChallanServices} from './feeChallanService';
import {useChallanAddress} from './useChallanAddress';

const ChallanRow = ({data, navigation}: {data: FeeChallanRecord; navigation: AppNavigation}) => {
  const address = useChallanAddress(data.report);
  return (
    <ListCard isRow>
      <Image source={challanIcon} style={styles.icon} />
      <View style={styles.texts}>
        <Text style={texts.name}>{data.billname || 'NA'}</Text>
        <Text style={texts.small}>
          {data.createdon || 'NA'} | {data.duedate || 'NA'}
        </Text>
      </View>
      <PictureButton
        name={`Open ${data.billname ?? 'challan'} in the browser`}
        source={eyeIcon}
        size={24}
        onPress={() => void openAddress(address)}
      />
      <PictureButton
        name={`Show ${data.billname ?? 'challan'}`}
        source={downloadIcon}
        size={24}
        onPress={() => navigation.navigate('ChallanDetails', {data: data.report})}
      />
    </ListCard>
  );
};

/** The fee bills that the school keeps for the student. */
export const ChallanList = ({navigation}: {navigation: AppNavigation}) => {
  const {studentid, studentprofileid} = useStudent();
  const {data, ...load} = useLoad(
    () => FeeChallanServices({studentProfileId: studentprofileid, studentId: studentid}),
    [studentprofileid],
  );
  return (
    <View style={styles.page}>
      <ActionHeader heading="Fee Challan" navigation={navigation} />
      <ListBody
        {...load}
        rows={data?.data?.challanArray}
        renderRow={challan => <ChallanRow data={challan} navigation={navigation} />}
        contentContainerStyle={styles.list}
        empty={{
          imgSource: noChallans,
          heading: " 'No Fee Challan Data Found!",
          subheading: 'What are you looking for that has not added yet, So Check back soon.',
        }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white},
  list: {paddingBottom: 20},
  icon: {width: 46, height: 46},
  texts: {flex: 1, gap: 4},
});
