/*
 * Offers a start button that can be pressed only while `canStart` allows it, checked again each
 * second.
 */
import {useSyncExternalStore} from 'react';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import type {QuizRecord} from '@/contract/quiz';

import {canStart} from '../quizFacts';

/**
 * Stands outside the component so that it stays the same function; React would otherwise subscribe
 * anew after each render.
 */
const eachSecond = (changed: () => void) => {
  const clock = setInterval(changed, 1000);
  return () => clearInterval(clock);
};

/** Wakes up when the test begins and rests when it ends. */
export const StartButton = ({record, onPress}: {record: QuizRecord; onPress: () => void}) => {
  // The snapshot is a boolean, so a tick renders the button again only when the answer changes.
  const isOpen = useSyncExternalStore(eachSecond, () => canStart(record));
  return (
    <PrimaryButton
      buttonTitle="Start Test"
      disabled={!isOpen}
      onPress={onPress}
      buttonStyle={{minHeight: 42}}
    />
  );
};
