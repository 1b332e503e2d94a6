import {showDialog} from '@/platform/alert';
import type {FormPart} from '@/services/http/uploadForm';
import {homework} from '@/Store/slices/homework';
import {quiz} from '@/Store/slices/quiz';

import {expectYes, nothingIn, quizReason} from '../quizReply';
import {saveConsolidatedQuiz} from '../quizService';
import {openEnding, type EndingTools} from '../run/ending';
import type {AppStore, OpenedTest} from '../run/opening';
import {isOpen} from '../run/phase';

type Tools = Omit<EndingTools, 'inTurn'> & {
  dispatch: AppStore['dispatch'];
  read: () => {isEnding: boolean};
  set: (change: {isEnding: boolean}) => void;
};

/** A form about the sheets of a test; an answer that is neither empty nor a refusal says that it has arrived. */
export const sendSheetForm = async (
  {taker, checkOwner}: Pick<OpenedTest, 'taker' | 'checkOwner'>,
  parts: FormPart[],
) => {
  checkOwner();
  const {quizid, studentid} = taker;
  const reply = await saveConsolidatedQuiz([
    ['quizid', quizid],
    ['studentid', studentid],
    ...parts,
  ]);
  if (!reply) {
    throw nothingIn(reply);
  }
  expectYes(reply);
};

/** The end of a test on one page, by its button or by its time. */
export const endOfPage = ({dispatch, read, set, ...tools}: Tools) => {
  const {test} = tools;
  const showEnding = (isEnding: boolean) => {
    set({isEnding});
    dispatch(quiz.actions.setIsConsolidateSubmitLoading(isEnding));
  };
  const ending = openEnding({
    ...tools,
    inTurn: async step => {
      showEnding(true);
      try {
        await test.inTurn(step);
      } finally {
        showEnding(false);
      }
    },
  });
  const tell = (failure: unknown) =>
    showDialog({title: 'The test could not be handed in', message: quizReason(failure)});
  /** Nothing on the page takes a change. */
  const isResting = () => !isOpen(test.phase()) || read().isEnding;
  return {
    ...ending,
    tell,
    isResting,
    finish: async () => {
      if (!isResting()) {
        await ending.finish().catch(failure => test.phase().isClosed || tell(failure));
      }
    },
    timeOver: () => {
      if (isOpen(test.phase())) {
        dispatch(homework.actions.setUploadModalVisible(false));
        ending.timeOver();
      }
    },
  };
};
