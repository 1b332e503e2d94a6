/*
 * Shows the diary entries of one section, subject and day, and leads to the form that adds or
 * corrects one. Section, subject and date are the keys of a single load, whose reply brings both
 * the entries for the list and the chapters that a new entry can choose from. The floating button
 * and the Edit link of a card both go through `openForm`, which checks the choices and the loaded
 * chapters before it navigates. One id, `menuOf`, tells which card has its menu open.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import nothingYet from '@/Assets/Images/CommonIcon/ptm_no_data_found.png';
import plusIcon from '@/Assets/Images/plus-white-icon.png';
import {ChoiceField} from '@/components/forms/ChoiceField';
import {DayField} from '@/components/forms/DayField';
import {FieldPair} from '@/components/forms/FieldPair';
import {FloatingButton, roomForButton} from '@/components/forms/FloatingButton';
import {useChoices} from '@/components/forms/useChoices';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {ListBody} from '@/components/states/ListBody';
import {useLoad} from '@/components/states/useLoad';
import {useReloadOnReturn} from '@/components/states/useReturn';
import {useToday} from '@/components/text/useToday';
import type {Choice, Id} from '@/contract/common';
import type {SchoolSection} from '@/contract/employee';
import type {TeacherDiaryEntry} from '@/contract/lessons';
import {serverDay} from '@/lib/dates';
import type {ScreenProps} from '@/navigation/params';
import {classSubjects} from '@/services/classSubjects';
import {useEmployee} from '@/Store/people';
import {globalStyles} from '@/styling/shared';

import {DiaryCard} from './DiaryCard';
import {LMSTeacherDiaries} from './lessonService';

/** What was taught to a section in one subject on one day. */
export default function TeacherDairyList({navigation}: ScreenProps<'TeacherDairyList'>) {
  const {sectionarray} = useEmployee();
  const today = useToday();
  const [section, setSection] = useState<SchoolSection>();
  const [subject, setSubject] = useState<Choice>();
  // Empty until a day is picked, so that the default can be derived instead of copied into state.
  const [chosenDay, setChosenDay] = useState('');
  // A single id, so at most one menu is open; pressing the dots of the open one clears it.
  const [menuOf, setMenuOf] = useState<Id>();
  // While no day is picked the date follows `today`; a picked day stays, also when section or
  // subject change.
  const date = chosenDay || serverDay(today);

  // The whole class and section pair is needed, as the subjects are asked for by both ids.
  const subjects = useChoices(
    () => classSubjects(section?.classid, section?.id),
    [section?.id, section?.classid],
  );
  // Until section and subject are both chosen this resolves to undefined without a request. `busy`
  // is therefore passed on to the list only once there is a subject; before that the hint to
  // choose one is shown.
  const load = useLoad(
    async () =>
      section && subject
        ? LMSTeacherDiaries({subjectid: subject.id, sectionid: section.id, date})
        : undefined,
    [section?.id, subject?.id, date],
  );
  // The form opened from here can add or change entries, so the loaded ones may be out of date on
  // the way back.
  useReloadOnReturn(load);

  // Called with an entry to correct it, without one to add. The checks run in order: choices, then
  // a loaded reply, then at least one chapter, and each that fails ends the call before
  // navigation.
  const openForm = (item?: TeacherDiaryEntry) => {
    // Comes before the checks, so the menu closes even when an alert stops the form from opening.
    setMenuOf(undefined);
    if (!section || !subject) {
      return ShowAlert(section ? 'please select subject' : 'Please select section');
    }
    // While loading, the press does nothing. With no data and no load running, it starts the load
    // again, and the user presses once more when that is done.
    if (!load.data) {
      // Nobody knows yet whether there are chapters.
      return load.busy ? undefined : void load.reload();
    }
    const chapter_array = load.data.chapter_array ?? [];
    // Applies to corrections too, although only a new entry takes the chapters along.
    if (!chapter_array.length) {
      return ShowAlert('There is no chapter for this subject');
    }
    const place = {selectedSectionID: section.id, selectedSubjectID: subject.id};
    // `isEdit` tells the two shapes of the parameters apart: a correction carries the entry and
    // the day it was listed under, a new entry the chapters to choose from.
    navigation.navigate(
      'CreateTeacherDiary',
      item ? {...place, isEdit: true, item, date} : {...place, isEdit: false, chapter_array},
    );
  };

  return (
    <View style={globalStyles.page}>
      <ActionHeader heading="Teacher Diary" navigation={navigation} />
      <ListBody
        {...load}
        busy={load.busy && subject !== undefined}
        busyTitle="Loading..."
        rows={load.data?.teacher_diaries_array}
        head={
          <View style={styles.head}>
            <FieldPair>
              <ChoiceField
                label="Section"
                placeholder="Select"
                isShowFullName
                data={sectionarray}
                selectedValue={section}
                setSelectedValue={next => {
                  setSection(next);
                  // The subjects depend on the section, so the old choice may not exist in the new
                  // one. Clearing it also stops the diary load until a subject is picked again.
                  setSubject(undefined);
                }}
              />
              <ChoiceField
                {...subjects}
                label="Subject"
                placeholder="Select"
                notYet={section ? undefined : 'Please select section'}
                selectedValue={subject}
                setSelectedValue={setSubject}
              />
            </FieldPair>
            <DayField
              label="Date"
              notYet={subject ? undefined : 'please select subject'}
              selectedValue={date}
              setSelectedValue={setChosenDay}
            />
          </View>
        }
        renderRow={entry => (
          <DiaryCard
            entry={entry}
            isMenuOpen={entry.id === menuOf}
            onMenu={() => setMenuOf(entry.id === menuOf ? undefined : entry.id)}
            onEdit={() => openForm(entry)}
          />
        )}
        keyExtractor={({id}) => String(id)}
        extraData={menuOf}
        contentContainerStyle={roomForButton}
        empty={{
          icon: nothingYet,
          message: 'Teacher Diary Not Found!',
          longMsg: subject ? undefined : 'Choose a section and a subject to see what was taught.',
        }}
      />
      <FloatingButton name="Add to the diary" source={plusIcon} onPress={() => openForm()} />
    </View>
  );
}

const styles = StyleSheet.create({
  head: {gap: 20, paddingTop: 24, paddingHorizontal: 16, paddingBottom: 4},
});
