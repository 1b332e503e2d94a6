/*
 * Shows one visit in full, from the record that VisitorsList passes along, so opening it sends no
 * request. The person stands on top, and the remaining facts follow as pairs of label and value.
 */
import {ScrollView, StyleSheet, Text, View} from 'react-native';

import {HeaderWithOutIcon} from '@/components/headers/HeaderWithOutIcon';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {LabelValue} from '@/components/text/LabelValue';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

import {timeOf} from './visits';

/** One visitor, from the record of the list. */
export default function VisitorDetails({navigation, route}: ScreenProps<'VisitorDetails'>) {
  const {data: visitor} = route.params;
  // Built at each render, since the values come from the visitor. The as const keeps every pair a
  // tuple, so label and value get their own types when they are taken apart. The labels double as
  // React keys and must differ. For a moment that holds a date but no time, timeOf returns '--'
  // itself, the same sign that the missing prop gives for other absent values.
  const facts = [
    ['Meeting To:', visitor.studentfullname],
    ['Mobile Number:', visitor.mobileno],
    ['Address:', visitor.address],
    ['In Time:', timeOf(visitor.intime)],
    ['Out Time:', timeOf(visitor.outtime)],
    ['Purpose:', visitor.purpose],
  ] as const;
  return (
    <View style={globalStyles.page}>
      <HeaderWithOutIcon text3="Visitor Details" onPress={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.person}>
          <ProfileImageView image_url={visitor.image_url} imageHeight={64} imageWidth={64} />
          <View style={styles.texts}>
            <Text style={texts.title}>{visitor.name}</Text>
            <Text style={texts.detail}>{visitor.visitorpurpose || '-'}</Text>
          </View>
        </View>
        {facts.map(([label, value]) => (
          <LabelValue key={label} inColumns label={label} value={value} missing="--" />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {gap: 14, padding: 20},
  person: {flexDirection: 'row', alignItems: 'center', gap: 14, marginBottom: 6},
  texts: {flex: 1, gap: 2},
});
