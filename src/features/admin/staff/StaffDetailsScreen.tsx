/*
 * Shows one employee from the record that StaffList passes along, without a request of its own.
 * The person's name, number and designation stand on top, and folding cards follow for the
 * details, the address and the subjects. The details card is always there, while the other two
 * appear just when the record has something to put in them.
 */
import {StyleSheet, Text, View} from 'react-native';

import headerPicture from '@/Assets/Images/staffDetailsAdmin.png';
import addressIcon from '@/Assets/Images/StudentDetail/addressIcon.png';
import subjectIcon from '@/Assets/Images/StudentDetail/AttendanceIcon.png';
import detailsIcon from '@/Assets/Images/StudentDetail/studentDetailImage.png';
import {CollapsibleHeaderLayout} from '@/components/headers/CollapsibleHeaderLayout';
import {FoldingCard} from '@/components/lists/FoldingCard';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {LabelValue} from '@/components/text/LabelValue';
import type {StaffDirectoryEntry} from '@/contract/admin';
import type {ScreenProps} from '@/navigation/params';
import {texts} from '@/styling/texts';

import {SubjectGrid} from './SubjectGrid';

/**
 * Label and record field, in the order of display. The satisfies clause makes a misspelt field a
 * compile error, while as const keeps the literal names that type staffDetail[field]. A field with
 * an empty value gives a plain 'NA', whose label then stands in the accessibility text. The field
 * also serves as the React key, so it may occur once.
 */
const facts = [
  ['Emp No0000:', 'employee_code'],
  ['Official Email:', 'officialemailid'],
  ['Personal Email:', 'personalemailid'],
  ['Mobile', 'mobileno'],
  ['Phone No:', 'phonono'],
  ['Date of joining:', 'joiningdate'],
  ['DOB:', 'dob'],
] as const satisfies [string, keyof StaffDirectoryEntry][];

/** One employee, from the record of the list. */
export default function StaffDetailsScreen({navigation, route}: ScreenProps<'StaffDetailsScreen'>) {
  const {staffDetail} = route.params;
  // These defaults step in for undefined alone, whereas the name falls back to 'NA' for an empty
  // string too. The address is turned into a Boolean before the && below, since an empty string
  // would otherwise be rendered outside a Text, which React Native refuses.
  const {name, employee_code = '', designation = '', address, subject_array} = staffDetail;
  // An absent list becomes an empty one, so the length test below works and leaves the subject
  // card out.
  const subjects = subject_array ?? [];
  return (
    <CollapsibleHeaderLayout
      source={headerPicture}
      text3="Staff Details"
      onPress={navigation.goBack}
    >
      <View style={styles.person}>
        <ProfileImageView imageHeight={72} imageWidth={72} borderRadius={10} />
        <View style={styles.texts}>
          <Text accessibilityRole="header" style={texts.title}>
            {name || 'NA'}
          </Text>
          <Text style={texts.detail}>Emp. No: {employee_code}</Text>
          <Text style={texts.detail}>Desig: {designation}</Text>
        </View>
      </View>
      <FoldingCard
        icon={detailsIcon}
        heading="Employee Details"
        detail="You can watch employee related details"
      >
        {facts.map(([label, field]) =>
          staffDetail[field] ? (
            <LabelValue key={field} inColumns label={label} value={staffDetail[field]} />
          ) : (
            <Text key={field} accessibilityLabel={`${label} NA`} style={texts.value}>
              NA
            </Text>
          ),
        )}
      </FoldingCard>
      {Boolean(address) && (
        <FoldingCard icon={addressIcon} heading="Address" detail="You can see student home address">
          <Text style={texts.body}>{address}</Text>
        </FoldingCard>
      )}
      {subjects.length > 0 && (
        <FoldingCard
          icon={subjectIcon}
          heading="Subject"
          detail="Manage & Marks Students attendan..."
        >
          <SubjectGrid subjects={subjects} />
        </FoldingCard>
      )}
    </CollapsibleHeaderLayout>
  );
}

const styles = StyleSheet.create({
  person: {flexDirection: 'row', alignItems: 'center', gap: 16, padding: 20, paddingBottom: 8},
  texts: {flex: 1, gap: 2},
});
