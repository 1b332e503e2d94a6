/*
 * Loads the instructions of the test chosen in the store, shows them, and opens the test once the
 * student has agreed. The caller must put the test's id and kind into the store before rendering
 * this, because only the duration comes as a prop. A loading modal stands in until the request
 * ends. If it fails, the reason takes the place of the instructions, and the test can still be
 * started.
 */
import {useState} from 'react';
import {Image, Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';

import clockIcon from '@/Assets/Images/clock-theme-icon.png';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {BottomModal} from '@/components/popups/BottomModal';
import {ChoiceMark} from '@/components/popups/ChoiceMark';
import {HangingCard} from '@/components/popups/HangingCard';
import {LoadingModal} from '@/components/states/LoadingModal';
import {useLoad} from '@/components/states/useLoad';
import {HtmlBody} from '@/components/text/HtmlBody';
import type {AppNavigation} from '@/navigation/params';
import {useAppDispatch, useAppSelector} from '@/Store/hooks';
import {quiz} from '@/Store/slices/quiz';
import {mostGrowth} from '@/styling/responsive';
import {texts} from '@/styling/texts';

import {lengthText, routeOfKind} from '../quizFacts';
import {quizReason} from '../quizReply';
import {fetchQuizInstruction} from '../quizService';

type Props = {
  /** minutes */
  duration?: number;
  toggleModal: () => void;
  navigation: AppNavigation;
};

/** What a student has to read and agree to before a test. Render it only while it is open. */
export const QuizInstructionsModal = ({duration, toggleModal, navigation}: Props) => {
  const dispatch = useAppDispatch();
  const chosen = useAppSelector(state => state.quiz);
  // Lives only as long as this component. The caller removes it when it closes, so consent given
  // for one test doesn't count for the next.
  const [isAgreed, setIsAgreed] = useState(false);
  // The answer is used twice: shown here and kept in the store. An answer without instructions
  // stores '', which replaces the text of a test chosen earlier.
  const {data, busy, failure} = useLoad(
    () => fetchQuizInstruction(chosen.quizIdToStart),
    [chosen.quizIdToStart],
    reply => dispatch(quiz.actions.setQuizInstruction(reply?.data?.instruction ?? '')),
  );
  const start = () => {
    // Closes first: the list screen stays mounted below the test and would otherwise still show
    // these instructions when the student returns.
    toggleModal();
    // The route depends on the kind of test, which `routeOfKind` takes from the quiz state, not
    // from a prop.
    navigation.navigate(routeOfKind(chosen));
  };
  // This return has to stay below the hooks, since React needs the same hooks in each render, busy
  // or not.
  if (busy) {
    return <LoadingModal isModalVisible canLeave title="Loading" />;
  }
  // The tick box stands outside the scrolling text and the failure case, so agreeing is required
  // even when no instructions could be loaded.
  return (
    <BottomModal
      isModalVisible
      toggleModal={toggleModal}
      isCrossButtonActive
      setChecked={setIsAgreed}
      label="Instructions"
    >
      <HangingCard scrolls style={styles.card}>
        <View style={styles.head}>
          <Text
            accessibilityRole="header"
            maxFontSizeMultiplier={mostGrowth}
            style={[texts.title, styles.heading]}
          >
            Instructions
          </Text>
          <Image source={clockIcon} style={styles.clock} />
          <Text maxFontSizeMultiplier={mostGrowth} style={texts.fact}>
            {lengthText(duration)}
          </Text>
        </View>
        <ScrollView style={styles.text}>
          {failure ? (
            <Text style={texts.body}>
              {`The instructions could not be loaded. ${quizReason(failure)} You can start the test without them.`}
            </Text>
          ) : (
            <HtmlBody html={data?.data?.instruction} />
          )}
        </ScrollView>
        <Pressable
          role="checkbox"
          aria-checked={isAgreed}
          onPress={() => setIsAgreed(!isAgreed)}
          style={styles.agreement}
        >
          <ChoiceMark chosen={isAgreed} multiple />
          <Text style={[texts.fact, styles.terms]}>I agree with all Terms and Conditions.</Text>
        </Pressable>
        <PrimaryButton
          buttonTitle="Yes, Start"
          disabled={!isAgreed}
          onPress={start}
          buttonStyle={styles.start}
        />
      </HangingCard>
    </BottomModal>
  );
};

/**
 * `text` doesn't grow, so short instructions leave no gap, but it can shrink down to 150. Long
 * ones scroll inside it while the tick box and the button keep their place.
 */
const styles = StyleSheet.create({
  card: {padding: 16},
  head: {flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 12},
  heading: {flex: 1},
  clock: {width: 18, height: 18},
  text: {flexGrow: 0, flexShrink: 1, minHeight: 150},
  agreement: {flexDirection: 'row', alignItems: 'center', minHeight: 52, gap: 10},
  terms: {flex: 1},
  start: {minHeight: 46},
});
