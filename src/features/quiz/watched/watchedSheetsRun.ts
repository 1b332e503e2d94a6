import type {LocalAttachment} from '@/components/files/pickAttachments';
import type {QuizQuestion} from '@/contract/quiz';
import {showAlert} from '@/platform/alert';
import type {FormPart} from '@/services/http/uploadForm';

import {open, type EndState} from '../run/ending';
import {openTest, type AppStore} from '../run/opening';
import {startSinglePaper} from '../run/startPaper';
import {watchable} from '../run/watchable';
import {quizReason} from '../quizReply';
import {endOfPage, sendSheetForm} from '../sheets/onePage';

type WatchedSheetsState = EndState & {
  /** none until the paper has come */
  questions: QuizQuestion[] | null;
  files: LocalAttachment[];
  /** seconds */
  duration: number;
  isEnding: boolean;
  /** why there is no paper */
  failure: string;
};

/** One opening of a watched paper on one page: its sheets reach the school with its end. */
export const openWatchedSheets = (store: AppStore) => {
  const test = openTest<LocalAttachment[]>(store, startSinglePaper);
  const {read, set, subscribe} = watchable<WatchedSheetsState>({
    questions: null,
    files: [],
    duration: 0,
    isEnding: false,
    failure: '',
    ...open,
  });
  const end = endOfPage({
    test,
    dispatch: store.dispatch,
    read,
    set,
    handIn: () =>
      sendSheetForm(
        test,
        read().files.map((file): FormPart => ['files', file]),
      ),
  });

  return {
    read,
    subscribe,
    finish: end.finish,
    timeOver: end.timeOver,
    tryAgain: end.tryAgain,
    load: async () => {
      set({failure: ''});
      try {
        const started = await test.start();
        if (started) {
          const duration = 60 * (Number(started.data.totaltime) || 0);
          set({questions: started.sections[0]!.questions, duration, files: started.kept ?? []});
        }
      } catch (failure) {
        set({failure: quizReason(failure)});
      }
    },
    setFiles: (files: LocalAttachment[]) => {
      if (!end.isResting()) {
        set({files});
        test.keep(files.length ? files : undefined);
      }
    },
    /** Sheets go only with the end, which nobody has asked for who leaves a running test. */
    leave: () => {
      if (!end.isResting() && read().files.length) {
        showAlert({
          title: `“${test.name()}” is not handed in`,
          message: 'Your pictures stay on this phone: open the test again to hand it in.',
        });
      }
      void test.leave(end.leave);
    },
  };
};
