/*
 * Lists the questions of one questionnaire as cards, each numbered by its place in the list. The
 * record arrives whole in the route's params, so the page makes no request itself and shows what
 * the screen before it handed over.
 */
import {View} from 'react-native';

import noQuestions from '@/Assets/Images/syllbusNotFound.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {ListBody} from '@/components/states/ListBody';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';

import {FeedbackIllustration} from './FeedbackIllustration';
import {SubmittedAnswerCard} from './QuestionCard';

const empty = {imgSource: noQuestions, heading: 'No questions'};

/** The questions of a questionnaire with the answers that were sent. */
export default function SubmittedFeedbackPage({
  navigation,
  route,
}: ScreenProps<'SubmittedFeedbackPage'>) {
  // A record without questions becomes an empty list. The first of four questions gets
  // `questionNo` 1 and `totalQuestions` 4.
  const questions = route.params.data.question_array ?? [];
  return (
    <View style={globalStyles.page}>
      <FeedbackIllustration />
      <ActionHeader heading="Feedback" navigation={navigation} />
      <ListBody
        rows={questions}
        empty={empty}
        keyExtractor={question => String(question.id)}
        renderRow={(question, place) => (
          <SubmittedAnswerCard
            data={question}
            questionNo={place + 1}
            totalQuestions={questions.length}
          />
        )}
      />
    </View>
  );
}
