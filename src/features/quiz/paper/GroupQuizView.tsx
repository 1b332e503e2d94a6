/*
 * Shows a sectioned paper question by question and lets the student change section through a
 * popup. The engine holds the section and the position in it; this component looks up the
 * question, and each tap goes back to the run, which saves first and moves after. The statuses
 * from the store decide whether the section's limit still leaves room for an answer here,
 * otherwise a notice stands in its place. Only the popup's visibility is local state.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import {PickField} from '@/components/forms/PickField';
import {SingleChoicePopup} from '@/components/popups/SingleChoicePopup';
import type {ScreenProps} from '@/navigation/params';
import {useAppSelector} from '@/Store/hooks';
import {texts} from '@/styling/texts';

import {takesAnswer} from '../run/heldAnswers';
import {MoveButtons} from '../run/MoveButtons';
import {PaperPage} from './PaperPage';
import {QuizReviewSheet} from './QuizReviewSheet';
import {ShownQuestion} from './ShownQuestion';
import {useQuizEngine} from './useQuizEngine';

/** A test in sections, each with a limit of answers. */
export default function GroupQuizView({navigation}: ScreenProps<'GroupQuizView'>) {
  const engine = useQuizEngine(navigation, 'group');
  const {run, state, paper} = engine;
  const {sections, section, question: position} = state;
  const statuses = useAppSelector(({quiz}) => quiz.quizQuestionStatus);
  const [isPicking, setIsPicking] = useState(false);
  // Until the paper arrives there is no section: the defaults give no questions, so question is
  // undefined and isLast compares 0 with -1 and stays false.
  const {name = '', limit = 0, questions = []} = sections[section] ?? {};
  const question = questions[position];
  const isLast = position === questions.length - 1;

  // One element serves both the bar and the review sheet. Without onPress it opens no popup, which
  // holds while an answer is being saved and before the sections are there.
  const selector = (
    <PickField
      label="Group/Section "
      value={name}
      onPress={state.isSaving || !sections.length ? undefined : () => setIsPicking(true)}
    />
  );
  // After a section's last question the run submits that section and only then moves on; if the
  // submission fails, the section stays. The remainder wraps around: with 3 sections, index 2
  // leads to (2 + 1) % 3 = 0.
  const next = () =>
    run.saveCurrentAnswer(
      isLast
        ? {toSection: (section + 1) % sections.length, submitsSection: true}
        : {isGoingForward: true},
    );

  // The key joins section and position because position alone repeats: question 0 of section 1
  // must not inherit component state from question 0 of section 0.
  return (
    <>
      <PaperPage
        {...engine}
        bar={<View style={styles.bar}>{selector}</View>}
        review={
          <QuizReviewSheet run={run} numbers={questions.map((_, at) => at + 1)} statuses={statuses}>
            {selector}
          </QuizReviewSheet>
        }
      >
        {question && (
          <ShownQuestion
            key={`${section} ${position}`}
            run={run}
            paper={paper}
            question={question}
            position={position}
            total={questions.length}
            notice={
              takesAnswer(statuses, position, limit) ? undefined : (
                <Text style={texts.body}>
                  You have already attemted maximum number of question allowed for this
                  group/section
                </Text>
              )
            }
          >
            <MoveButtons
              onBack={
                position > 0 ? () => void run.saveCurrentAnswer({isGoingForward: false}) : undefined
              }
              onClear={() => void run.clearAtSchool()}
              next="Next"
              isLast={isLast}
              onNext={() => void next()}
            />
          </ShownQuestion>
        )}
      </PaperPage>
      <SingleChoicePopup
        visible={isPicking && !state.isClosed && !state.isSubmitted}
        title="Select Group/Section"
        flatListData={sections.map((one, id) => ({id, name: one.name}))}
        selectedItem={section}
        onPressFlatlist={({id}) => {
          // The popup closes before the save starts, whatever comes of it. A pick carries no
          // submitsSection, so the section left behind is not handed in, and the new one opens at
          // its first question.
          setIsPicking(false);
          void run.saveCurrentAnswer({toSection: id});
        }}
        onCancelButton={() => setIsPicking(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({bar: {paddingTop: 16, paddingHorizontal: 16}});
