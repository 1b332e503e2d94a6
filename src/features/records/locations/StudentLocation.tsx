/*
 * Lets a teacher look for pupils by class and by name or admission number, and hands the tapped
 * one to the map screen. Typing and choosing a class only fill the form; pressing Search copies
 * both into one request, which sets off the load. The server narrows by section, and the text is
 * matched here on the reply. A tapped pupil is first kept by keepSelectedHome and only then does
 * the screen change, because StudentLocationUpdate gets no parameters and reads the pupil from
 * there.
 */
import {useState} from 'react';
import {Image, StyleSheet, Text, View} from 'react-native';

import locationIcon from '@/Assets/Images/StudentLocationImages/studentLocation.png';
import {PickField} from '@/components/forms/PickField';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {TextField} from '@/components/forms/TextField';
import {useSending} from '@/components/forms/useSending';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {Separator} from '@/components/headers/Separator';
import {ChipGrid} from '@/components/lists/ChipGrid';
import {PersonRow} from '@/components/lists/PersonRow';
import {BottomModal} from '@/components/popups/BottomModal';
import {HangingCard, PopupHeading} from '@/components/popups/HangingCard';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {ListBody} from '@/components/states/ListBody';
import {useLoad} from '@/components/states/useLoad';
import {LiveText} from '@/components/text/LiveText';
import type {Id} from '@/contract/common';
import type {StudentLocationEntry} from '@/contract/pupils';
import {NotSent} from '@/lib/failureText';
import {matchesText} from '@/lib/matchesText';
import {sameId} from '@/lib/sameId';
import {sectionName} from '@/lib/sectionName';
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';
import {keepSelectedHome} from '@/Store/selectedHome';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

import {getStudentList} from './studentLocationService';

/**
 * Stands for no particular class. The id -1 only serves the comparisons on this screen: search
 * sends '' in its place.
 */
const wholeSchool = {id: -1 as Id, name: 'All', fullname: 'All'};

/**
 * Keeps the pupil for the map screen. Any failure is replaced by a NotSent whose text speaks of
 * the map, as the original error would mean nothing to a teacher.
 */
const select = async (student: StudentLocationEntry) => {
  try {
    // Awaited, so that a failed store lands in the catch below rather than letting the map open
    // without its pupil.
    await keepSelectedHome(student);
  } catch {
    throw new NotSent('The map could not be opened for this student. Please try again.');
  }
};

/** The pupils of a class: a tap on one opens the map on which the teacher marks the home. */
export default function StudentLocation({navigation}: ScreenProps<'StudentLocation'>) {
  const {sectionarray, currentacademicyearid} = useEmployee();
  const sections = sectionarray ?? [];
  // Holds the wholeSchool object itself while no class is chosen; search compares by identity, not
  // by id.
  const [section, setSection] = useState(wholeSchool);
  const [isChoosing, setIsChoosing] = useState(false);
  const [searchText, setSearchText] = useState('');
  // The last search as it was submitted. The turn makes each press count as new: the same class
  // and text twice give turns 1 and 2, so the list is fetched again.
  const [asked, setAsked] = useState<{turn: number; sectionid: Id; text: string}>();
  // Kept apart from the loaded reply, since it holds the pupils after the text filter.
  const [students, setStudents] = useState<StudentLocationEntry[]>([]);
  // Before the first search there is nothing asked, so the loader gives undefined without a
  // request. The filter takes the text from the submitted search, not from the field, so further
  // typing leaves the list alone until the next search.
  const {busy, failure, reload} = useLoad(
    async () => asked && getStudentList(asked.sectionid, currentacademicyearid),
    [asked?.turn],
    reply =>
      setStudents(
        (reply?.data?.studentarray ?? []).filter(student =>
          matchesText(student, ['name', 'enrollmentno'], asked?.text ?? ''),
        ),
      ),
  );
  // Takes a snapshot of the form. A section goes out with its id, the whole school as ''.
  const search = () =>
    setAsked({
      turn: (asked?.turn ?? 0) + 1,
      sectionid: section === wholeSchool ? '' : section.id,
      text: searchText,
    });
  // A load without a submitted search does not count as searching, so opening the screen shows no
  // busy state.
  const isSearching = Boolean(asked) && busy;
  // The screen changes in onSent, after select has finished, so the map finds its pupil already
  // stored.
  const opening = useSending(select, {
    onSent: () => navigation.navigate('StudentLocationUpdate'),
    onRefused: ShowAlert,
  });
  // A second tap while the map slides in would give it another pupil.
  const open = (student: StudentLocationEntry) =>
    navigation.isFocused() && void opening.run(student);

  return (
    <View style={globalStyles.page}>
      <BlueHeader heading="Student Location" navigation={navigation} />
      <ListBody
        busy={isSearching}
        failure={failure}
        reload={reload}
        inPlace
        rows={students}
        head={
          <>
            <View style={styles.form}>
              <PickField
                label="Select Class  "
                value={sectionName(section)}
                onPress={() => setIsChoosing(true)}
              />
              <TextField
                label="Student Name/Admission No.  "
                placeholder="Enter Student Name/Admission No."
                returnKeyType="search"
                onChangeText={setSearchText}
                onSubmitEditing={search}
              />
              <PrimaryButton buttonTitle="Search" onPress={search} buttonStyle={styles.button} />
            </View>
            <Separator />
            <Text accessibilityRole="header" style={styles.heading}>
              Student Location List
            </Text>
            {!students.length && !isSearching && !failure && (
              <LiveText style={styles.none}>No Data Available</LiveText>
            )}
          </>
        }
        renderRow={student => (
          <PersonRow
            image_url={student.image_url}
            name={student.name ?? ''}
            lines={[
              `Class: ${student.classname ?? ''}`,
              `Enrolment No. ${student.enrollmentno ?? ''}`,
            ]}
            right={<Image source={locationIcon} resizeMode="contain" style={styles.icon} />}
            onPress={() => open(student)}
          />
        )}
      />
      <BottomModal
        isModalVisible={isChoosing}
        toggleModal={() => setIsChoosing(false)}
        isCrossButtonActive
        label="Select Class"
      >
        <HangingCard style={styles.card}>
          <PopupHeading>Select Class</PopupHeading>
          <ChipGrid
            choices={
              sections.length
                ? [wholeSchool, ...sections.map(each => ({...wholeSchool, ...each}))]
                : []
            }
            isChosen={({id}) => sameId(id, section.id)}
            label={sectionName}
            onChoose={choice => {
              // Brings a choice with the id -1 back to the one wholeSchool object, or the identity
              // check in search would send -1 as a section. Sections are spread over wholeSchool,
              // so one that lacks an id property carries -1 too and counts as the whole school.
              setSection(sameId(choice.id, wholeSchool.id) ? wholeSchool : choice);
              setIsChoosing(false);
            }}
          />
        </HangingCard>
      </BottomModal>
    </View>
  );
}

const styles = StyleSheet.create({
  form: {gap: 20, padding: 16, paddingTop: 24},
  button: {minHeight: 44},
  heading: {...texts.heading, margin: 16},
  none: {...texts.body, marginHorizontal: 16},
  icon: {width: 24, height: 30},
  card: {padding: 16},
});
