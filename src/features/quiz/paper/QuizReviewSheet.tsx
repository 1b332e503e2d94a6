import type {ReactNode} from 'react';

import {useUnsent} from '@/components/states/useUnsent';
import type {Id} from '@/contract/common';
import {Colors} from '@/styling/variables';

import {useObserved} from '../run/observable';
import {countOf, isStatus, Status} from '../run/paperRules';
import {ReviewPage} from '../run/ReviewPage';
import {PageLayer} from './PageLayer';
import type {PaperRun} from './paperRun';

/** The theme's colours of the statuses, dark enough for small letters. */
const paletteColour = (status: Id | undefined) => {
  if (isStatus(status, Status.answered)) {
    return Colors.successText;
  }
  return isStatus(status, Status.notAnswered) || isStatus(status, Status.notVisited)
    ? Colors.errorText
    : Colors.warningText;
};

type Props = {
  run: PaperRun;
  numbers: readonly Id[];
  statuses: readonly Id[];
  /** above the counts */
  children?: ReactNode;
};

/** The review of a paper that is taken question by question. */
export const QuizReviewSheet = ({run, numbers, statuses, children}: Props) => {
  const {question, isSaving} = useObserved(run);
  useUnsent(true); // an iPhone's swipe would lead out of the test
  return (
    <PageLayer label="Review" style={{backgroundColor: Colors.white}}>
      <ReviewPage
        numbers={numbers}
        colours={numbers.map((_, position) => paletteColour(statuses[position]))}
        shown={question}
        onPressQuestion={run.goTo}
        attempted={countOf(statuses, Status.answered)}
        unattempted={countOf(statuses, Status.notAnswered) + countOf(statuses, Status.notVisited)}
        later={countOf(statuses, Status.later)}
        isBusy={isSaving}
        onClose={run.closeSheet}
        onFinish={() => void run.saveCurrentAnswer({isSubmit: true})}
      >
        {children}
      </ReviewPage>
    </PageLayer>
  );
};
