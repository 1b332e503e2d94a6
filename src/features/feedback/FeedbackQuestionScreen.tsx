/*
 * Leads through a questionnaire one question at a time. The place, the answers so far and the
 * touched answer live in a single form value, which useFormDraft gets along with the sending
 * state. Each button goes through goOn, which moves to the next question or, on the last, starts
 * the sending. After a successful send the questionnaire is taken out of the pending list in the
 * store and the user returns to the main screen.
 */
import {StyleSheet, View} from 'react-native';
import {useStore} from 'react-redux';

import noQuestions from '@/Assets/Images/syllbusNotFound.png';
import {FormPage} from '@/components/forms/FormPage';
import {useForm} from '@/components/forms/useForm';
import {useFormDraft} from '@/components/forms/useFormDraft';
import {useSending} from '@/components/forms/useSending';
import {useSendOnce} from '@/components/forms/useSendOnce';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {ProgressBar} from '@/components/lists/ProgressBar';
import {SearchNotFoundView} from '@/components/states/SearchNotFoundView';
import type {FeedbackRecord} from '@/contract/feedback';
import {sameId} from '@/lib/sameId';
import {returnTo} from '@/navigation/container';
import type {ScreenProps} from '@/navigation/params';
import {useStudent} from '@/Store/people';
import type {RootState} from '@/Store/reducer';
import {feedback} from '@/Store/slices/feedback';
import {globalStyles} from '@/styling/shared';

import {answersBody, holdsAnswers, storedAnswer, type Answer, type SavedAnswers} from './answers';
import {FeedbackIllustration} from './FeedbackIllustration';
import {fetchSubmittedFeedback, updateFeedback} from './feedbackService';
import {FeedbackQuestionCard} from './QuestionCard';

const {setFeedbackData} = feedback.actions;

type Written = {
  place: number;
  /**
   * Keyed by the question's place from 0. A skipped question gets no entry here.
   */
  saved: SavedAnswers;
  /** of the shown question, once it was touched */
  given?: Answer;
};
const start: Written = {place: 0, saved: {}};

/** Asks one question a page and sends all answers after the last. */
export default function FeedbackQuestionScreen({
  navigation,
  route,
}: ScreenProps<'FeedbackQuestionScreen'>) {
  const {data, feedbackId, templateId} = route.params;
  const questions = data ?? [];
  const {studentprofileid} = useStudent();
  const {dispatch, getState} = useStore<RootState>();
  // One value, so that a draft comes back whole or not at all.
  const form = useForm({}, {initial: {written: start}});
  const {place, saved, given} = form.values.written;

  // Gives useSendOnce a way to look for these answers among the submitted questionnaires, with
  // holdsAnswers as the test.
  const submitOnce = useSendOnce(updateFeedback, {
    before: [], // it was pending when it was opened
    load: async () => (await fetchSubmittedFeedback()).data?.submit_feedback_array,
    isIt: holdsAnswers,
  });
  const sending = useSending(
    async (answers: SavedAnswers) => {
      const ids = {studentprofileid, feedbackid: feedbackId, questiontemplateid: templateId};
      const reply = await submitOnce.send(answersBody(ids, questions, answers));
      // Only an explicit false counts as refused; a reply without the success field goes on as
      // sent.
      if (reply?.success !== false) {
        const isOther = ({id}: FeedbackRecord) => !sameId(id, feedbackId);
        // The list is read from the store now, after the wait, and not taken from the render that
        // began the sending; a reload in between would otherwise be overwritten with old rows.
        dispatch(setFeedbackData(getState().feedback.feedback.filter(isOther)));
      }
      return reply;
    },
    {
      onSent: () => returnTo('FeedbackMainScreen'),
      confirmation: 2000,
    },
  );

  // The school may have changed the questions since: other answers fit them then.
  const asked = questions.map(({id, choice_array}) => [id, choice_array?.map(choice => choice.id)]);
  // The key holds the ids of the questions and their choices. For feedback 9 with question 5
  // (choices 1 and 2) and question 6 without choices it reads "FeedbackQuestionScreen 9 5,1,2 6,".
  // A changed question or choice id gives another key, so an old draft is not matched to new
  // places.
  useFormDraft(`FeedbackQuestionScreen ${feedbackId} ${asked.join(' ')}`, {
    form,
    sending,
    sendOnce: submitOnce,
  });

  const question = questions[place];
  // Reached when there are no questions, or the place lies past the last. It has to stand after
  // the hooks above, which must run in the same order at each render.
  if (!question) {
    return (
      <View style={globalStyles.page}>
        <ActionHeader heading="Feedback" navigation={navigation} />
        <SearchNotFoundView
          imgSource={noQuestions}
          heading="No questions yet"
          subheading="Come back later to answer this feedback."
        />
      </View>
    );
  }

  // Until the question is touched, the answer stored with it is shown, and it is also what the
  // main button saves.
  const answer = given ?? storedAnswer(question);
  const isLast = place === questions.length - 1;
  /** The last answer stays out of `saved`: after a failure it can still be changed or skipped. */
  const goOn = (answers: SavedAnswers) => {
    if (isLast) {
      void sending.run(answers);
    } else {
      // given is left out on purpose: the next question starts untouched and falls back to its own
      // stored answer.
      form.set('written', {place: place + 1, saved: answers});
    }
  };
  // The place as key mounts a fresh page for each question, so nothing held inside the old one
  // carries over. The main button adds the shown answer to saved, while Skip passes saved on
  // without it.
  return (
    <FormPage
      key={place}
      header={
        <>
          <FeedbackIllustration bottom={60} />
          <ActionHeader heading="Feedback" navigation={navigation} />
          <ProgressBar value={(place + 1) / questions.length} label="Questions" height={6} />
        </>
      }
      form={{...form, submit: () => () => undefined}}
      sending={{...sending, busyTitle: submitOnce.busyTitle}}
      buttonTitle={isLast ? 'Submit' : 'Save & Next'}
      onPress={() => goOn({...saved, [place]: answer})}
      cancelTitle="Skip"
      onCancel={() => goOn(saved)}
      busyTitle="Sending..."
      doneTitle="Feedback Sent Successfully"
      notSent="Your feedback was not sent."
    >
      <View style={styles.card}>
        <FeedbackQuestionCard
          data={question}
          questionNo={place + 1}
          totalQuestions={questions.length}
          answer={answer}
          setAnswer={answer => form.set('written', {place, saved, given: answer})}
        />
      </View>
    </FormPage>
  );
}

// The card brings the distances of a list along.
const styles = StyleSheet.create({card: {marginTop: -20, marginHorizontal: -16}});
