import type {LocalAttachment} from '@/components/files/pickAttachments';
import type {QuizQuestion} from '@/contract/quiz';
import {slotName} from '@/lib/slots';
import {showDialog} from '@/platform/alert';
import {fileParts} from '@/services/http/uploadForm';

import {isRefusal, quizReason} from '../quizReply';
import {observable} from '../run/observable';
import {openTest, type AppStore} from '../run/opening';
import {sendWhole, type Part} from '../run/parts';
import {loading, type Phase} from '../run/phase';
import {endOfPage, sendSheetForm} from '../sheets/onePage';

type WatchedSheetsState = Phase & {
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
  const {read, set, subscribe} = observable<WatchedSheetsState>({
    questions: null,
    files: [],
    duration: 0,
    isEnding: false,
    failure: '',
    ...loading,
  });
  const test = openTest<never, LocalAttachment[]>(store, 'watchedPage', {read, set});
  const submit = () => sendSheetForm(test, []);
  /** The sheets go with the end. If they are refused there, each goes by itself before it. */
  const sendAll = async () => {
    const {files} = read();
    const sheets = files.map((file, at): Part => {
      const sheet = {...file, name: slotName(at + 1)};
      return [
        file.name,
        () =>
          sendSheetForm(test, [
            ['file', sheet],
            ['counter', at + 1],
          ]),
      ];
    });
    const whole = () => sendSheetForm(test, fileParts('files', files));
    if (!(await sendWhole(whole, sheets, isRefusal))) {
      await submit();
    }
  };
  const end = endOfPage({
    test,
    dispatch: store.dispatch,
    read,
    set,
    parts: () => [],
    shown: () => (read().files.length ? {isUnsent: true, part: () => ['', sendAll]} : undefined),
    submit,
  });

  /** Asks the school for the paper; fails with the reason. */
  const begin = async () => {
    const started = await test.start();
    if (started) {
      const duration = 60 * (started.data.totaltime ?? 0);
      const files = started.kept.sheets ?? [];
      set({questions: started.sections[0]!.questions, duration, files});
    }
  };

  return {
    read,
    subscribe,
    finish: end.finish,
    timeOver: end.timeOver,
    tryAgain: end.tryAgain,
    finishLate: end.finishLate,
    begin,
    load: async () => {
      set({failure: ''});
      try {
        await begin();
      } catch (failure) {
        set({failure: quizReason(failure)});
      }
    },
    setFiles: (files: LocalAttachment[]) => {
      if (!end.isResting()) {
        set({files});
        test.keep({answers: {}, sheets: files.length ? files : undefined});
      }
    },
    /** Sheets go only with the end, which nobody has asked for who leaves a running test. */
    leave: () => {
      if (!end.isResting() && read().files.length) {
        showDialog({
          title: `“${test.name()}” is not handed in`,
          message: 'Your pictures stay on this phone: open the test again to hand it in.',
        });
      }
      void end.leave(async () => []);
    },
  };
};
