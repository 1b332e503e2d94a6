/*
 * Narrows a lesson plan down from class to section to subject and lists the chapters of that plan.
 * Each choice feeds the next request: the class loads the sections, class and section load the
 * subjects, and all three load the plan. `planRows` turns the chapters and the unfolded places
 * into one flat list, drawn by `PlanCard` for a chapter and `PlannedTopic` for a topic. A press on
 * a card's arrow goes to `fold`, which stores the new places, and the next render builds the rows
 * again.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import nothingPlanned from '@/Assets/Images/CommonIcon/no_lesson_plan.png';
import headerPicture from '@/Assets/Images/lesson_planner_header.png';
import {ChoiceField} from '@/components/forms/ChoiceField';
import {FieldPair} from '@/components/forms/FieldPair';
import {useChoices} from '@/components/forms/useChoices';
import {CollapsibleList} from '@/components/headers/CollapsibleList';
import {useLoad} from '@/components/states/useLoad';
import type {Choice, Id} from '@/contract/common';
import {sameId} from '@/lib/sameId';
import type {ScreenProps} from '@/navigation/params';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {SubjectStrip} from '../subjects/SubjectStrip';
import {LPClasses, LPClassSections, LPSubjectChapterDetails, LPSubjects} from './lessonService';
import {PlanCard, PlannedTopic} from './PlanCard';
import {PlannerSubjectTile} from './PlannerSubjectTile';
import {planRows} from './planRows';

/** Which chapters are unfolded; they belong to the plan of one section and subject. */
type Unfolded = {plan?: string; places: readonly number[]};

/** The plan of a section: the chapters of a subject with their days, and how far they have come. */
export default function LessonPlannerList({navigation}: ScreenProps<'LessonPlannerList'>) {
  const [schoolClass, setSchoolClass] = useState<Choice>();
  const [section, setSection] = useState<Choice>();
  // Only what was pressed in the strip; the subject in use is worked out below, since this may be
  // empty or belong to another section's list.
  const [chosen, setChosen] = useState<Id>();
  const [unfolded, setUnfolded] = useState<Unfolded>({places: []});
  // Both are undefined until chosen. The `!` in the loaders below only quiets the type checker and
  // checks nothing at run time.
  const [classid, sectionid] = [schoolClass?.id, section?.id];

  const classes = useLoad(LPClasses);
  const sections = useChoices(
    async () => (await LPClassSections(classid!)).section_array,
    [classid],
  );
  // The default of an empty list lets the search and the strip below work before any subjects have
  // arrived.
  const {data: subjects = [], load: subjectLoad} = useChoices(
    async () => (await LPSubjects(classid!, sectionid!)).subject_array,
    [sectionid, classid],
  );
  // Falls back to the first subject when nothing is chosen or the chosen id is not in this list,
  // so a plan shows without a press. With no subjects it is undefined.
  const subject = subjects.find(({subjectid}) => sameId(subjectid, chosen)) ?? subjects[0];
  // Without a subject the loader resolves to undefined and sends no request. The subject's id is
  // among the keys, not the object, so an equal subject from a fresh reply does not count as a
  // change.
  const {data: plan, ...planLoad} = useLoad(
    async () => subject && LPSubjectChapterDetails(classid!, sectionid!, subject.subjectid),
    [classid, sectionid, subject?.subjectid],
  );
  // Until there is a subject the list shows how loading the subjects goes, and afterwards how
  // loading the plan goes. Before a section is chosen nothing counts as busy, so the hint to
  // choose one can appear.
  const load = subject ? planLoad : {...subjectLoad, busy: subjectLoad.busy && !!section};

  // Names the plan on screen: class 3, section 7 and subject 9 give "3,7,9", and without a subject
  // "3,7,".
  const shown = [classid, sectionid, subject?.subjectid].join();
  // Places are mere positions, so those of another plan would unfold the wrong chapters. They are
  // ignored here, with no effect needed to reset them.
  const places = unfolded.plan === shown ? unfolded.places : [];
  // Toggles one place: with 0 and 2 open, `fold(2)` leaves 0, and `fold(1)` gives 0, 2, 1. The
  // order does not matter, as `planRows` only asks whether a place is included. Storing `shown`
  // along with it drops what was open in another plan.
  const fold = (place: number) =>
    setUnfolded({
      plan: shown,
      places: places.includes(place) ? places.filter(one => one !== place) : [...places, place],
    });

  return (
    <CollapsibleList
      source={headerPicture}
      text3="Lesson Planner"
      onPress={navigation.goBack}
      {...load}
      busyTitle="Loading..."
      rows={planRows(plan?.chapter_array, places)}
      head={
        <View style={styles.head}>
          <View style={styles.choices}>
            <FieldPair>
              <ChoiceField
                label="Class"
                placeholder="Select"
                data={classes.data?.class_array}
                load={classes}
                selectedValue={schoolClass}
                setSelectedValue={next => {
                  setSchoolClass(next);
                  // A section belongs to its class; kept, it would be sent with the id of the new
                  // class.
                  setSection(undefined);
                }}
              />
              <ChoiceField
                {...sections}
                label="Section"
                placeholder="Select"
                notYet={schoolClass ? undefined : 'Please select class'}
                selectedValue={section}
                setSelectedValue={next => {
                  setSection(next);
                  // The strip starts again at the first subject of the new section.
                  setChosen(undefined);
                }}
              />
            </FieldPair>
          </View>
          {subjects.length > 0 && (
            <SubjectStrip>
              {subjects.map(one => (
                <PlannerSubjectTile
                  key={one.subjectid}
                  data={one}
                  isTabActive={one === subject}
                  onPress={() => setChosen(one.subjectid)}
                />
              ))}
            </SubjectStrip>
          )}
          {(subject || !subjectLoad.failure) && (
            <View style={styles.subject}>
              {subject && (
                <Text accessibilityRole="header" style={texts.heading}>
                  {subject.name}
                </Text>
              )}
              <Text style={texts.detail}>{subject?.chaptercount || 0} Chapters</Text>
            </View>
          )}
        </View>
      }
      renderRow={row =>
        'chapter' in row ? (
          <PlanCard {...row} serialNo={row.place + 1} onFold={() => fold(row.place)} />
        ) : (
          <PlannedTopic {...row} />
        )
      }
      keyExtractor={({id}) => id}
      getItemType={row => ('chapter' in row ? 'chapter' : 'topic')}
      extraData={unfolded}
      empty={{
        icon: nothingPlanned,
        message: 'No Lessons Plans',
        longMsg: section ? undefined : 'Choose a class and a section to see what is planned.',
      }}
    />
  );
}

const styles = StyleSheet.create({
  head: {gap: 14, paddingTop: 20},
  choices: {paddingHorizontal: 16},
  subject: {paddingTop: 10, marginHorizontal: 16, borderTopWidth: 1, borderColor: Colors.line},
});
