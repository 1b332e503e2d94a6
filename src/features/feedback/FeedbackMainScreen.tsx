/*
 * Shows the pending and the submitted questionnaires on two tabs. Both run through the same
 * FeedbackPage; what differs between them, from the request to the place in the store and the
 * screen that a tap opens, stands in the lists table. The screen itself keeps just the number of
 * the open tab.
 */
import {useState} from 'react';
import {View} from 'react-native';

import noFeedback from '@/Assets/Images/syllbusNotFound.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {TabPages} from '@/components/lists/TabPages';
import {ListBody} from '@/components/states/ListBody';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useReturn} from '@/components/states/useReturn';
import {useStoredList} from '@/components/states/useStoredList';
import type {FeedbackRecord} from '@/contract/feedback';
import type {AppNavigation, ScreenProps} from '@/navigation/params';
import type {RootState} from '@/Store/reducer';
import {feedback} from '@/Store/slices/feedback';
import {globalStyles} from '@/styling/shared';
import {chipColours} from '@/styling/statusColours';

import {FeedbackCard} from './FeedbackCard';
import {fetchFeedback, fetchSubmittedFeedback} from './feedbackService';

const {setFeedbackData, setSubmittedFeedback} = feedback.actions;

/**
 * The order here is the order of the tabs, and the selected number is an index into it. Defined
 * outside the components, the entries and their functions stay the same between renders.
 */
const lists = [
  {
    tab: 'Pending Feedback',
    request: async () => (await fetchFeedback()).data?.feedback_array ?? [],
    // FeedbackQuestionScreen takes a questionnaire out of this same stored list once it is sent,
    // so it leaves the tab without waiting for a reload.
    stored: (state: RootState) => state.feedback.feedback,
    store: setFeedbackData,
    card: {tagName: 'pending', tagColours: chipColours.bad},
    none: "SORRY! HERE'S NO FEEDBACK",
    // Passes on the questions and the two ids that the answers are sent with, not the record.
    open: (navigation: AppNavigation, {id, questiontemplateid, question_array}: FeedbackRecord) =>
      navigation.navigate('FeedbackQuestionScreen', {
        data: question_array,
        feedbackId: id,
        templateId: questiontemplateid,
      }),
  },
  {
    tab: 'Submitted Feedback',
    request: async () => (await fetchSubmittedFeedback()).data?.submit_feedback_array ?? [],
    stored: (state: RootState) => state.feedback.submittedFeedback,
    store: setSubmittedFeedback,
    card: {tagName: 'Submitted', tagColours: chipColours.good, showLock: true},
    none: "SORRY! HERE'S NO submited FEEDBACK",
    open: (navigation: AppNavigation, data: FeedbackRecord) =>
      navigation.navigate('SubmittedFeedbackPage', {data}),
  },
];

/**
 * isOpen is true for the page whose place equals the selected tab.
 */
type PageProps = {list: (typeof lists)[number]; isOpen: boolean; navigation: AppNavigation};

const FeedbackPage = ({list, isOpen, navigation}: PageProps) => {
  const {request, stored, store, card, none, open} = list;
  // Each request has already unwrapped its reply to the bare rows, falling back to an empty list,
  // so rowsOf returns them as they are. Being a component of its own, each page has its own load
  // and failure.
  const load = useStoredList({request, rowsOf: rows => rows, stored, store});
  // What was submitted has moved to the other page.
  useReturn(() => void load.reload({isQuiet: true}), isOpen);
  return (
    <ListBody
      {...load}
      empty={{
        imgSource: noFeedback,
        heading: none,
        subheading: 'Come back later to find feedback assigned to you.',
      }}
      keyExtractor={record => String(record.id)}
      renderRow={record => (
        <FeedbackCard {...card} data={record} redirectTo={() => open(navigation, record)} />
      )}
    />
  );
};

/** The school's questionnaires: those to be answered, and those that were. */
export default function FeedbackMainScreen({navigation}: ScreenProps<'FeedbackMainScreen'>) {
  const [tab, setTab] = useState(0);
  return (
    <View style={globalStyles.page}>
      <ActionHeader heading={useFeatureTitle('student_feedback')} navigation={navigation} />
      <TabPages tabs={lists.map(list => list.tab)} selected={tab} onSelect={setTab}>
        {lists.map((list, place) => (
          <FeedbackPage key={list.tab} list={list} isOpen={place === tab} navigation={navigation} />
        ))}
      </TabPages>
    </View>
  );
}
