import {plainReply, type Id} from '@/contract/common';
import {
  groupQuizStartReply,
  quizInstructionReply,
  quizListsReply,
  quizResultReply,
  quizSaveReply,
  quizStartReply,
  quizTimeReply,
  quizVerificationReply,
  staffQuizReply,
  type QuizSaveReply,
} from '@/contract/quiz';
import {apiClient} from '@/services/http/apiClient';
import type {RequestFailure} from '@/services/http/createClient';
import {resolveRoute} from '@/services/http/resolveRoute';
import {transferForm, uploadForm, type FormPart} from '@/services/http/uploadForm';

type Taker = {quizid: Id; studentid: Id};
type Starter = Taker & {studentprofileid: Id};

export const fetchQuiz = async () => apiClient.get(resolveRoute('quiz.getQuiz'), quizListsReply);

/** The tests of the signed-in teacher. */
export const fetchQuizList = async () =>
  apiClient.ask(resolveRoute('teacherQuiz.index'), staffQuizReply);

export const fetchQuizInstruction = async (quizid: Id) =>
  apiClient.get(resolveRoute('quiz.quizInstruction'), quizInstructionReply, {quizid});

export const startQuiz = async (body: Starter) =>
  apiClient.ask(resolveRoute('quiz.startQuiz'), quizStartReply, body);

export const startGroupQuiz = async (body: Starter) =>
  apiClient.ask(resolveRoute('quiz.startGroupQuiz'), groupQuizStartReply, body);

/** Whether the school has given more time. */
export const extendQuizTime = async (quizid: Id) =>
  apiClient.get(resolveRoute('quiz.extendQuizTime'), quizTimeReply, {quizid});

/** An answer with its photos. If its reply says that it was kept, that counts whatever the status. */
export const sendQuizAnswer = async (parts: FormPart[]) => {
  try {
    return await transferForm(resolveRoute('quiz.saveQuizAnswer'), quizSaveReply, parts, {
      isDivisible: true,
    });
  } catch (failure) {
    const {body} = failure as Partial<RequestFailure>;
    if (body?.message === 'Successfully') {
      return body as QuizSaveReply;
    }
    throw failure;
  }
};

/** An answer without files, and the end of a test that is already over. */
export const saveQuizAnswer = async (parts: FormPart[]) =>
  uploadForm(resolveRoute('quiz.saveQuizAnswer'), quizSaveReply, parts);

export const clearQuizAnswer = async (body: Taker & {questionid: Id}) =>
  apiClient.post(resolveRoute('quiz.clearQuizAnswer'), quizSaveReply, body);

export const submitGroupQuiz = async (body: Taker & {question_group: Id}) =>
  apiClient.post(resolveRoute('quiz.submitGroupQuiz'), quizSaveReply, body);

/** Adds or removes an answer sheet of a consolidated test, or ends it. */
export const saveConsolidatedQuiz = async (parts: FormPart[]) =>
  uploadForm(resolveRoute('quiz.saveConsolidatedQuiz'), quizSaveReply, parts, {
    isDivisible: true,
  });

export const fetchQuizResult = async (studentid: Id, quizid: Id) =>
  apiClient.get(resolveRoute('quiz.quizResult'), quizResultReply, {studentid, quizid});

export const submitQuizScreenshots = async (parts: FormPart[]) =>
  uploadForm(resolveRoute('quiz.uploadScreenshot'), plainReply, parts);

export const uploadStudentPic = async (parts: FormPart[]) =>
  uploadForm(resolveRoute('quiz.uploadStudentPic'), quizSaveReply, parts);

/** Whether the school has approved the photo. */
export const checkStudentVerification = async (taker: Taker) =>
  apiClient.get(resolveRoute('quiz.checkStudentVerification'), quizVerificationReply, taker);
