/*
 * Lists the students of one section with a search by name, a choice of sorting and a way to each
 * profile. The reply of useLoad feeds the list directly and is also put in the store. On each
 * render the students are filtered by the search first and then sorted by the chosen keys in turn.
 * Typing clears these keys, and a tap on a card marks it and opens StudentProfile with the whole
 * record.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import downIcon from '@/Assets/Images/CommonIcon/down_icon.png';
import {IconButton} from '@/components/forms/IconButton';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {SearchLine} from '@/components/headers/SearchLine';
import {useSearchLine} from '@/components/headers/useSearchLine';
import {ListCard} from '@/components/lists/ListCard';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {SingleChoicePopup} from '@/components/popups/SingleChoicePopup';
import {ListBody} from '@/components/states/ListBody';
import {useLoad} from '@/components/states/useLoad';
import {LabelValue} from '@/components/text/LabelValue';
import type {Id} from '@/contract/common';
import {matchesText} from '@/lib/matchesText';
import type {ScreenProps} from '@/navigation/params';
import {useAppDispatch} from '@/Store/hooks';
import {useEmployee} from '@/Store/people';
import {studentDetails} from '@/Store/slices/studentDetails';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

import {noStudents} from './noStudents';
import {sortedAsText, sortings, type SortKey} from './sorting';
import {fetchClassDetails} from './studentDirectoryService';

/** The students of one section. */
export default function ClassStudentDetail({navigation, route}: ScreenProps<'ClassStudentDetail'>) {
  const {className, sectionId, studentCount, classId} = route.params;
  const dispatch = useAppDispatch();
  const {currentacademicyearid} = useEmployee();
  // The second argument names each id that the request uses, and the two must stay in step. A
  // reply without student_array puts an empty list in the store.
  const {data, ...load} = useLoad(
    () => fetchClassDetails(classId, currentacademicyearid || [], sectionId),
    [classId, currentacademicyearid, sectionId],
    reply => dispatch(studentDetails.actions.setClassDetails(reply?.data?.student_array ?? [])),
  );
  const {search, line} = useSearchLine();
  const [isSorting, setIsSorting] = useState(false);
  // Only the mark in the popup; the order of the list comes from sorts.
  const [marked, setMarked] = useState<SortKey>('enrollmentno');
  // What is sorted is the list in sight; the next search shows the school's order again.
  const [sorts, setSorts] = useState<SortKey[]>([]);
  // None until a card is tapped. The card compares against undefined as well, so that a student
  // without an id is not marked from the start.
  const [opened, setOpened] = useState<Id>();

  // Before the reply there is nothing to filter and the list is empty. Only the name is searched,
  // not the admission or roll number shown on the card.
  const found = (data?.data?.student_array ?? []).filter(student =>
    matchesText(student, ['name'], search),
  );
  return (
    <View style={globalStyles.page}>
      <BlueHeader heading="Student Directory" navigation={navigation} />
      <ListBody
        {...load}
        busyTitle="Loading"
        rows={sorts.reduce(sortedAsText, found)}
        sought={search}
        extraData={opened}
        head={
          <>
            <View style={styles.facts}>
              <LabelValue label="Class:" value={className} missing="NA" />
              <LabelValue label="Total Students:" value={studentCount} missing="NA" />
            </View>
            <SearchLine
              {...line}
              onChangeText={text => {
                line.onChangeText(text);
                setSorts([]);
              }}
              placeholder="Search Hereee"
              autoFocus
              button={
                <IconButton
                  buttonTitle="Sort By"
                  source={downIcon}
                  onPress={() => setIsSorting(true)}
                  buttonStyle={styles.sort}
                />
              }
            />
          </>
        }
        renderRow={student => (
          <ListCard
            isRow
            isMarked={opened !== undefined && student.studentid === opened}
            onPress={() => {
              setOpened(student.studentid);
              // The record goes along whole, and the profile shows it without a request of its
              // own.
              navigation.navigate('StudentProfile', {data: student});
            }}
          >
            <ProfileImageView image_url={student.image_path} imageHeight={56} imageWidth={56} />
            <View style={styles.texts}>
              <Text style={texts.name}>Name: {student.name ?? 'NA'}</Text>
              <View style={styles.line}>
                <Text style={texts.detail}>Adm. No: {student.enrollmentno ?? 'NA'}</Text>
                <Text style={texts.detail}>Class: {student.classname ?? 'NA'}</Text>
              </View>
              <Text style={texts.detail}>Roll No:- {student.studentrollno || 'NA'}</Text>
            </View>
          </ListCard>
        )}
        empty={noStudents}
      />
      <SingleChoicePopup
        visible={isSorting}
        title="Sort By"
        flatListData={sortings}
        selectedItem={marked}
        onPressFlatlist={({id}) => {
          setMarked(id);
          // A key picked again moves to the end instead of standing twice: [a, b] with a picked
          // becomes [b, a]. The reduce above applies the last key last, so the newest choice
          // decides the order.
          setSorts([...sorts.filter(key => key !== id), id]);
          setIsSorting(false);
        }}
        onCancelButton={() => setIsSorting(false)}
      />
    </View>
  );
}

/**
 * The texts take the width left beside the picture, and the admission number and class wrap onto
 * two lines when they do not fit in one.
 */
const styles = StyleSheet.create({
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 16,
    marginTop: 16,
    marginHorizontal: 16,
  },
  sort: {minWidth: 0, minHeight: 44, paddingHorizontal: 16},
  texts: {flex: 1, gap: 2},
  line: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 16},
});
