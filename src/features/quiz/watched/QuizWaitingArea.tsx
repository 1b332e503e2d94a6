/*
 * Asks again and again whether the student's photo has been approved and then opens the test. Each
 * reply goes into the store, `isApproved` is derived from it, and its change to true triggers the
 * navigation and ends the asking. The store also tells which of the two test pages to open.
 */
import {useEffect, useEffectEvent} from 'react';
import {ActivityIndicator, ScrollView, StyleSheet, Text, View} from 'react-native';

import backIcon from '@/Assets/Images/Back-Button.png';
import {IconButton} from '@/components/forms/IconButton';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {usePolling} from '@/components/states/usePolling';
import {useReturn} from '@/components/states/useReturn';
import {useHeldNotifications} from '@/components/states/useUnsent';
import {sameId} from '@/lib/sameId';
import type {ScreenProps} from '@/navigation/params';
import {useAppDispatch, useAppSelector} from '@/Store/hooks';
import {useStudent} from '@/Store/people';
import {quiz} from '@/Store/slices/quiz';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {checkStudentVerification} from '../quizService';

const pause = 15_000;
/**
 * Compared with `varification_status_id`; with any other status the page goes on waiting.
 */
const approved = 2;

/** Between the photo and a watched test: it opens by itself once the school has approved the photo. */
export default function QuizWaitingArea({navigation}: ScreenProps<'QuizWaitingArea'>) {
  const dispatch = useAppDispatch();
  const {
    quizIdToStart: quizid,
    quizIsConsolidatedView,
    isAllowedForQuiz,
  } = useAppSelector(state => state.quiz);
  const {studentid} = useStudent();
  useHeldNotifications(); // whoever leaves has to take a new photo
  // `false` stands for no reply yet and has no status to read, so it is ruled out first.
  const isApproved =
    isAllowedForQuiz !== false && sameId(isAllowedForQuiz.varification_status_id, approved);

  const check = async () => {
    const reply = await checkStudentVerification({quizid, studentid});
    // The student may have left during the request. A reply that comes after that is dropped and
    // does not change the approval in the store.
    if (navigation.isFocused()) {
      // A reply without data is stored as an empty object, which carries no status.
      dispatch(quiz.actions.setIsAllowedForQuiz(reply?.data ?? {}));
    }
  };
  const begin = useEffectEvent(() => {
    // An approval belongs to one test.
    dispatch(quiz.actions.setIsAllowedForQuiz(false));
    // The first question goes out right at mount. Its failure is ignored, as the polling asks
    // again.
    check().catch(() => undefined);
  });
  useEffect(() => begin(), []);
  // After the approval null takes the place of the pause, as there is nothing left to ask.
  usePolling(check, isApproved ? null : pause);

  // Reads the kind of view at the moment of approval. As an effect event it is no dependency, so
  // only a change of `isApproved` can open the test.
  const enter = useEffectEvent(() =>
    navigation.navigate(quizIsConsolidatedView ? 'QuizConsolidateView' : 'QuizQuestionScreen'),
  );
  useEffect(() => {
    if (isApproved) {
      enter();
    }
  }, [isApproved]);
  // Who leaves the test has nothing left to wait for.
  useReturn(() => isApproved && navigation.navigate('QuizMainScreen', undefined, {pop: true}));

  return (
    <View style={styles.page}>
      <HeaderBar source={backIcon} onPress={() => navigation.goBack()}>
        <Text accessibilityRole="header" style={[texts.heading, styles.title]}>
          Wait For Approval
        </Text>
      </HeaderBar>
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={[texts.body, styles.text]}>
          Your picture was sent. The test opens by itself as soon as your school has approved it.
        </Text>
        <View style={styles.waiting}>
          <Text style={texts.title}>WAITING</Text>
          <ActivityIndicator size={82} color={Colors.primary} accessibilityLabel="Waiting" />
        </View>
        <IconButton
          buttonTitle="Click Again"
          onPress={() => navigation.navigate('QuizUploadPic', undefined, {pop: true})}
          buttonStyle={styles.again}
        />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white},
  title: {marginLeft: 6, color: Colors.white},
  content: {flexGrow: 1},
  text: {padding: 16},
  waiting: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24},
  again: {marginTop: 24, marginBottom: 40},
});
