/*
 * Shows one pupil in a popup with photo, admission number, roll number and bus details, and a call
 * button if there is a number to dial. The popup has no state of its own: it is open as long as a
 * student is passed in, and close has to make the caller take that student away. TeacherMyStudent
 * does so by clearing its opened record.
 */
import {StyleSheet, Text, View} from 'react-native';

import callIcon from '@/Assets/Images/phone-white-icon.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {BottomModal} from '@/components/popups/BottomModal';
import {HangingCard} from '@/components/popups/HangingCard';
import type {MyStudentRecord} from '@/contract/pupils';
import {hasNumber} from '@/lib/digits';
import {openAddress} from '@/platform/openAddress';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

/**
 * Pairs of a record field and its label, drawn in this order. A line depends on the field being
 * present, not on its value: a record with pickupbusstop set to null still shows the label with
 * nothing after it, while one without the field shows no line. The literal types let each name
 * serve as a key of the record.
 */
const transport = [
  ['pickupbusroutename', 'Pickup Route Name - '],
  ['pickupbusstop', 'Pickup Bus Stop - '],
  ['dropbusroutename', 'Drop Route Name - '],
  ['dropbusstop', 'Drop Bus Stop - '],
] as const;

/** A pupil of the class with the bus, and the way to call the family. */
export const StudentCard = ({student, close}: {student?: MyStudentRecord; close: () => void}) => (
  <BottomModal
    isModalVisible={Boolean(student)}
    toggleModal={close}
    isCrossButtonActive
    label={student?.name || 'Student'}
  >
    {student && (
      <HangingCard style={styles.card}>
        <View style={styles.content}>
          <ProfileImageView image_url={student.image_url} />
          <Text accessibilityRole="header" style={styles.name}>
            {student.name || 'Name : NA'}
          </Text>
          <Text style={texts.body}>{`Adm - ${student.enrollmentno || 'NA'}`}</Text>
          <Text style={texts.body}>{`Roll No. - ${student.roll_no || 'NA'}`}</Text>
          {transport.map(
            ([field, label]) =>
              field in student && (
                <Text key={field} style={styles.line}>
                  {label + (student[field] ?? '')}
                </Text>
              ),
          )}
          {hasNumber(student.mobile) && (
            <PictureButton
              name={`Call ${student.mobile}`}
              source={callIcon}
              onPress={() => void openAddress(`tel:${student.mobile}`)}
              style={styles.call}
            />
          )}
        </View>
      </HangingCard>
    )}
  </BottomModal>
);

/**
 * The call button is a circle, as its radius of 26 is half its width and height of 52; a new size
 * needs a new radius.
 */
const styles = StyleSheet.create({
  card: {padding: 20},
  content: {alignItems: 'center', gap: 8},
  name: {...texts.heading, textAlign: 'center'},
  line: {...texts.detail, textAlign: 'center'},
  call: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 52,
    height: 52,
    marginTop: 8,
    marginBottom: 0,
    borderRadius: 26,
    backgroundColor: Colors.themeSuccess,
  },
});
