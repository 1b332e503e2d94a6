/*
 * Shows one student's record from the route and fetches nothing itself. Tables of labels and field
 * names feed LabelValue rows in folding cards, so a new fact needs just a line in a table. Other
 * cards lead to the remarks, attendance and transport screens, passing on the ids found in the
 * same record.
 */
import {ScrollView, StyleSheet, Text, View} from 'react-native';

import addressIcon from '@/Assets/Images/StudentDetail/addressIcon.png';
import attendanceIcon from '@/Assets/Images/StudentDetail/AttendanceIcon.png';
import othersIcon from '@/Assets/Images/StudentDetail/OthersIcon.png';
import parentsIcon from '@/Assets/Images/StudentDetail/parentDetailsIcon.png';
import remarksIcon from '@/Assets/Images/StudentDetail/RemarksIcon.png';
import studentIcon from '@/Assets/Images/StudentDetail/studentDetailImage.png';
import transportIcon from '@/Assets/Images/StudentDetail/TransportIcon.png';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {Separator} from '@/components/headers/Separator';
import {FoldingCard} from '@/components/lists/FoldingCard';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {LabelValue} from '@/components/text/LabelValue';
import type {DirectoryStudentRecord} from '@/contract/directory';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

/**
 * The order here is the order on the card. keyof lets the compiler refuse a field that the record
 * type lacks, and the field is also the React key, so it may stand only once in a table.
 */
type Facts = readonly (readonly [label: string, field: keyof DirectoryStudentRecord])[];

const ofStudent: Facts = [
  ['Adm. No:', 'enrollmentno'],
  ['Class:', 'classname'],
  ['Roll No:', 'studentrollno'],
  ['Blood Group:', 'bloodgroupname'],
  ['Date of Adm.:', 'doa'],
  ['House:', 'housename'],
  ['D.O.B.:', 'dob'],
];
const ofParents: Facts = [
  ['Father Name:', 'fathername'],
  ['Mother Name:', 'mothername'],
  ['Mother Mobile Number:', 'motherphoneno'],
  ['Father Mobile Number:', 'fatherphoneno'],
  ['Father EmailID:', 'father_emailid'],
  ['Mother EmailID:', 'mother_emailid'],
];
/**
 * Rendered apart from the other tables because a gap is shown differently: a city of "" gets NA,
 * one that is undefined or null gets an empty text.
 */
const ofAddress: Facts = [
  ['City:', 'city'],
  ['State:', 'state'],
  ['PinCode:', 'pincode'],
  ['Address:', 'address'],
  ['Correspondence Address:', 'corrs_addr_udf'],
];

/** One student as the directory handed it over, with the ways to remarks, attendance and transport. */
export default function StudentProfile({navigation, route}: ScreenProps<'StudentProfile'>) {
  // The record is the one from the directory's list, so the page is as fresh as that list's last
  // load.
  const {data} = route.params;
  // The two student ids are not interchangeable: remarks and transport get studentprofileid,
  // attendance gets studentid. The year goes to remarks and attendance only.
  const {studentid, studentprofileid, academicyearid} = data;
  // Makes the rows for a table whose gaps all read NA; the address goes its own way below.
  const listed = (facts: Facts) =>
    facts.map(([label, field]) => (
      <LabelValue key={field} inColumns label={label} value={data[field]} missing="NA" />
    ));
  // An address that the record leaves out stays blank.
  const address = ofAddress.map(([label, field]) => (
    <LabelValue
      key={field}
      inColumns
      label={label}
      value={data[field]}
      missing={data[field] === '' ? 'NA' : ''}
    />
  ));
  // Cards for the student, parents and address carry rows as children; those for remarks and
  // attendance carry only an onPress that leaves this page. Each of the three navigations passes
  // isTeacher: true.
  return (
    <View style={globalStyles.page}>
      <BlueHeader heading="Student Details" navigation={navigation} />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.person}>
          <ProfileImageView image_url={data.image_path} imageHeight={80} imageWidth={80} />
          <View style={styles.texts}>
            <Text accessibilityRole="header" style={texts.title}>
              {data.name ?? 'NA'}
            </Text>
            <Text style={texts.detail}>Class - {data.classname ?? 'NA'}</Text>
          </View>
        </View>
        <Separator />
        <FoldingCard
          icon={studentIcon}
          heading="Student Details"
          detail="You can watch student related details"
        >
          {listed(ofStudent)}
        </FoldingCard>
        <FoldingCard
          icon={parentsIcon}
          heading="Parent Details"
          detail="You can watch student Parents relat..."
        >
          {listed(ofParents)}
        </FoldingCard>
        <FoldingCard
          icon={addressIcon}
          heading="Student Address"
          detail="You can see student home address"
        >
          {address}
        </FoldingCard>
        <FoldingCard
          icon={remarksIcon}
          heading="Remarks"
          detail="See easily Teachers given remarks."
          onPress={() =>
            navigation.navigate('RemarkScreen', {
              isTeacher: true,
              studentProfileId: studentprofileid,
              academicYearId: academicyearid,
            })
          }
        />
        <FoldingCard
          icon={attendanceIcon}
          heading="Attendance"
          detail="Manage & Marks Students attendan..."
          onPress={() =>
            navigation.navigate('Attendance', {
              isTeacher: true,
              studentid,
              academicYearId: academicyearid,
            })
          }
        />
        <FoldingCard
          icon={transportIcon}
          heading="Transport"
          detail="See and Manage Students Transport"
          onPress={() =>
            navigation.navigate('Transport', {
              isTeacher: true,
              studentProfileId: studentprofileid,
            })
          }
        >
          {address}
        </FoldingCard>
        <FoldingCard
          icon={othersIcon}
          heading="Others Details"
          detail="See and Manage Others Details"
        />
      </ScrollView>
    </View>
  );
}

/**
 * flex: 1 gives the name and class the width beside the picture, so a long name wraps instead of
 * pushing past the edge.
 */
const styles = StyleSheet.create({
  content: {paddingBottom: 20},
  person: {flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16},
  texts: {flex: 1, gap: 2},
});
