import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useStore} from 'react-redux';

import noQuestions from '@/Assets/Images/syllbusNotFound.png';
import {FormPage} from '@/components/forms/FormPage';
import {useSending} from '@/components/forms/useSending';
import {useSendOnce} from '@/components/forms/useSendOnce';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {ProgressBar} from '@/components/lists/ProgressBar';
import {SearchNotFoundView} from '@/components/states/SearchNotFoundView';
import {useUnsent} from '@/components/states/useUnsent';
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

/** Asks one question a page and sends all answers after the last. */
export default function FeedbackQuestionScreen({
  navigation,
  route,
}: ScreenProps<'FeedbackQuestionScreen'>) {
  const {data, feedbackId, templateId} = route.params;
  const questions = data ?? [];
  const {studentprofileid} = useStudent();
  const {dispatch, getState} = useStore<RootState>();
  const [place, setPlace] = useState(0);
  const [saved, setSaved] = useState<SavedAnswers>({});
  /** of the shown question, once it was touched */
  const [given, setGiven] = useState<Answer>();
  useUnsent(place > 0 || given !== undefined);

  const submitOnce = useSendOnce(updateFeedback, {
    before: [], // it was pending when it was opened
    load: async () => (await fetchSubmittedFeedback()).data?.submit_feedback_array,
    isIt: holdsAnswers,
  });
  const sending = useSending(
    async (answers: SavedAnswers) => {
      const ids = {studentprofileid, feedbackid: feedbackId, questiontemplateid: templateId};
      const reply = await submitOnce.send(answersBody(ids, questions, answers));
      if (reply?.success !== false) {
        const isOther = ({id}: FeedbackRecord) => !sameId(id, feedbackId);
        dispatch(setFeedbackData(getState().feedback.feedback.filter(isOther)));
      }
      return reply;
    },
    {
      onSent: () => returnTo('FeedbackMainScreen'),
      confirmation: 2000,
    },
  );

  const question = questions[place];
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

  const answer = given ?? storedAnswer(question);
  const isLast = place === questions.length - 1;
  /** The last answer stays out of `saved`: after a failure it can still be changed or skipped. */
  const goOn = (answers: SavedAnswers) => {
    if (isLast) {
      void sending.run(answers);
    } else {
      setSaved(answers);
      setGiven(undefined);
      setPlace(place + 1);
    }
  };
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
      form={{values: given, attempts: 0, isBroken: false, submit: () => () => undefined}}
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
          setAnswer={setGiven}
        />
      </View>
    </FormPage>
  );
}

// The card brings the distances of a list along.
const styles = StyleSheet.create({card: {marginTop: -20, marginHorizontal: -16}});
