/*
 * Loads the student's subjects into the store and shows them as a strip, with the chapters of the
 * chosen one below. The choice is kept as an id and looked up in the current rows at each render;
 * the subject found drives useChapters, the heading and the list. Subjects and chapters load
 * separately, each with its own state and failure. Without a subject, the body shows the state of
 * the subjects' load instead.
 */
import {useState} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';

import nothingYet from '@/Assets/Images/ELearningEmpty.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {BodyState, FailureLine} from '@/components/states/BodyState';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useReloadIfOld} from '@/components/states/useReloadIfOld';
import {useStoredList} from '@/components/states/useStoredList';
import type {Id} from '@/contract/common';
import type {LearningChapter, LearningSubject} from '@/contract/elearning';
import {sameId} from '@/lib/sameId';
import type {ScreenProps} from '@/navigation/params';
import {useAppDispatch} from '@/Store/hooks';
import {useStudent} from '@/Store/people';
import {eLearning} from '@/Store/slices/eLearning';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {fetchSubjects} from '../elearningService';
import {searched} from '../search/searched';
import {SubjectChapterList} from './SubjectChapterList';
import {SubjectStrip} from './SubjectStrip';
import {SubjectTabTile} from './SubjectTabTile';
import {useChapterCountText, useChapters} from './useChapters';

const noSubjects = {
  imgSource: nothingYet,
  heading: 'No Data Found',
  subheading: 'What you’re looking for hasn’t been added yet, so check back soon.',
};

type HeadingProps = {subject: LearningSubject; chapters?: readonly LearningChapter[]};

const SubjectHeading = ({subject, chapters}: HeadingProps) => {
  // The chapters are those of this same subject, so their number can stand in while the server's
  // count is missing.
  const count = useChapterCountText(subject, chapters);
  return (
    <View style={styles.subject}>
      <Text accessibilityRole="header" style={texts.heading}>
        {subject.name}
      </Text>
      <View style={styles.line} />
      <Text style={texts.detail}>{count}</Text>
    </View>
  );
};

/** The way into e-learning: the subjects, and the chapters of the one that is chosen. */
export default function ELearningMainScreen({navigation}: ScreenProps<'ELearningMainScreen'>) {
  const {studentid, academicyearid} = useStudent();
  const dispatch = useAppDispatch();
  const {rows: subjects, ...load} = useStoredList({
    request: () => fetchSubjects(studentid, academicyearid),
    // A reply without data, or without a list, counts as no subjects.
    rowsOf: reply => reply.data?.subjectlist ?? [],
    stored: state => state.eLearning.subjects,
    store: eLearning.actions.setSubjects,
    // The counts come in the same reply as the subjects but are stored apart, by subject id;
    // useChapterCountText reads them from there for the tiles, the cards and the headings.
    onReply: reply => dispatch(eLearning.actions.setChapterCount(reply.data?.chaptercount ?? {})),
  });
  useReloadIfOld(load.reload); // also while there is no subject, and no list of chapters
  const [chosen, setChosen] = useState<Id>();
  // With nothing chosen yet, or after a reload that no longer holds the chosen id, the first
  // subject is taken; an empty list gives undefined. Since the result is an element of subjects
  // itself, the strip can find the active tile with a plain ===.
  const subject = subjects.find(({id}) => sameId(id, chosen)) ?? subjects[0];
  const {chapters, ...chapterLoad} = useChapters(subject);
  const title = useFeatureTitle('elearning', 'E-Learning');
  // Searches the subjects and the chapters of the chosen subject. While those chapters are still
  // loading, the subjects go alone. The header gets this function only once there is a subject.
  const search = () =>
    navigation.navigate('ELearningSearch', {
      searchFrom: [...searched(subjects, 'subject'), ...searched(chapters ?? [], 'chapter')],
      searchFor: 'subjects',
      additionalInfo: {},
    });
  return (
    <View style={globalStyles.page}>
      <ActionHeader heading={title} navigation={navigation} onNavigateSearch={subject && search} />
      {subject ? (
        <>
          <FailureLine failure={load.failure} />
          <View style={styles.heading}>
            <Text style={[texts.heading, styles.choose]}>Choose your subject</Text>
            <Pressable
              accessibilityRole="button"
              hitSlop={12}
              onPress={() => navigation.navigate('AllSubjectScreen', {data: subjects})}
            >
              <Text style={texts.link}>See all</Text>
            </Pressable>
          </View>
          <View>
            <SubjectStrip>
              {subjects.map(one => (
                <SubjectTabTile
                  key={one.id}
                  data={one}
                  isTabActive={one === subject}
                  chapters={chapters}
                  onPress={() => setChosen(one.id)}
                />
              ))}
            </SubjectStrip>
          </View>
          <SubjectChapterList
            {...chapterLoad}
            reload={how => {
              // Reloading the chapters also refreshes the subjects and their counts. isQuiet
              // stands after the spread, so it holds whatever the caller asked for the chapters.
              void load.reload({...how, isQuiet: true});
              // The caller gets the chapters' reload alone and does not wait for the subjects.
              return chapterLoad.reload(how);
            }}
            chapters={chapters}
            subject={subject}
            navigation={navigation}
            head={<SubjectHeading subject={subject} chapters={chapters} />}
          />
        </>
      ) : (
        <BodyState {...load} empty={noSubjects} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingTop: 16,
    paddingHorizontal: 16,
    paddingBottom: 10,
  },
  choose: {flexShrink: 1},
  subject: {paddingTop: 8, paddingHorizontal: 16},
  line: {height: 1, marginVertical: 8, backgroundColor: Colors.line},
});
