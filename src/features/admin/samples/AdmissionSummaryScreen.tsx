import {StyleSheet, Text, View} from 'react-native';

import headerPicture from '@/Assets/Images/admissionHeader.png';
import {CollapsibleHeaderLayout} from '@/components/headers/CollapsibleHeaderLayout';
import {ListCard} from '@/components/lists/ListCard';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {StatusChip} from '@/components/lists/StatusChip';
import {SampleNote} from '@/components/states/SampleNote';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';
import {chipColours} from '@/styling/statusColours';
import {texts} from '@/styling/texts';

import {applicant} from './admissionSamples';

/** A sample of the children who are to be admitted. */
export default function AdmissionSummaryScreen({
  navigation,
}: ScreenProps<'AdmissionSummaryScreen'>) {
  return (
    <CollapsibleHeaderLayout source={headerPicture} text3="Admission" onPress={navigation.goBack}>
      <SampleNote />
      {Array.from({length: 10}, (_, place) => (
        <ListCard
          key={place}
          header={
            <>
              <ProfileImageView imageHeight={40} imageWidth={40} />
              <Text style={[texts.name, globalStyles.mainView]}>{applicant.name}</Text>
            </>
          }
        >
          <View style={styles.line}>
            <Text style={texts.fact}>Ref. No: 2020/0556 </Text>
            <StatusChip text="Class: Prep-Jr" colours={chipColours.open} />
          </View>
          <Text style={texts.detail}>{`Father Name:  ${applicant.father}`}</Text>
          <Text style={texts.detail}>{`Mobile No.:  ${applicant.mobile}`}</Text>
        </ListCard>
      ))}
      <View style={styles.end} />
    </CollapsibleHeaderLayout>
  );
}

const styles = StyleSheet.create({
  line: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12},
  end: {height: 20},
});
