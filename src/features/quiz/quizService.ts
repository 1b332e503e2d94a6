import type {ApiReply, Id} from '@/contract/common';
import type {
  GroupQuizStartData,
  QuizInstructionReply,
  QuizListsReply,
  QuizResultReply,
  QuizSaveReply,
  QuizStartData,
  QuizTimeReply,
  QuizVerificationReply,
  StaffQuizReply,
} from '@/contract/quiz';
import {apiClient} from '@/services/http/apiClient';
import type {RequestFailure} from '@/services/http/createClient';
import {resolveRoute} from '@/services/http/resolveRoute';
import {transferForm, uploadForm, type FormPart} from '@/services/http/uploadForm';

type Taker = {quizid: Id; studentid: Id};
type Starter = Taker & {studentprofileid: Id};

export const fetchQuiz = async () => apiClient.get<QuizListsReply>(resolveRoute('quiz.getQuiz'));

/** The tests of the signed-in teacher. */
export const fetchQuizList = async () =>
  apiClient.ask<StaffQuizReply>(resolveRoute('teacherQuiz.index'));

export const fetchQuizInstruction = async (quizid: Id) =>
  apiClient.get<QuizInstructionReply>(resolveRoute('quiz.quizInstruction'), {query: {quizid}});

export const startQuiz = async (body: Starter) =>
  apiClient.ask<ApiReply<QuizStartData>>(resolveRoute('quiz.startQuiz'), body);

export const startGroupQuiz = async (body: Starter) =>
  apiClient.ask<ApiReply<GroupQuizStartData>>(resolveRoute('quiz.startGroupQuiz'), body);

/** Whether the school has given more time. */
export const extendQuizTime = async (quizid: Id) =>
  apiClient.get<QuizTimeReply>(resolveRoute('quiz.extendQuizTime'), {query: {quizid}});

/** An answer with its photos. If its reply says that it was kept, that counts whatever the status. */
export const sendQuizAnswer = async (parts: FormPart[]) => {
  try {
    return await transferForm<QuizSaveReply>(resolveRoute('quiz.saveQuizAnswer'), parts, {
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
  uploadForm<QuizSaveReply>(resolveRoute('quiz.saveQuizAnswer'), parts);

export const clearQuizAnswer = async (body: Taker & {questionid: Id}) =>
  apiClient.post<QuizSaveReply>(resolveRoute('quiz.clearQuizAnswer'), body);

export const submitGroupQuiz = async (body: Taker & {question_group: Id}) =>
  apiClient.post<QuizSaveReply>(resolveRoute('quiz.submitGroupQuiz'), body);

/** Adds or removes an answer sheet of a consolidated test, or ends it. */
export const saveConsolidatedQuiz = async (parts: FormPart[]) =>
  uploadForm<QuizSaveReply>(resolveRoute('quiz.saveConsolidatedQuiz'), parts, {isDivisible: true});

export const fetchQuizResult = async (studentid: Id, quizid: Id) =>
  apiClient.get<QuizResultReply>(resolveRoute('quiz.quizResult'), {query: {studentid, quizid}});

export const submitQuizScreenshots = async (parts: FormPart[]) =>
  uploadForm(resolveRoute('quiz.uploadScreenshot'), parts);

export const uploadStudentPic = async (parts: FormPart[]) =>
  uploadForm<QuizSaveReply>(resolveRoute('quiz.uploadStudentPic'), parts);

/** Whether the school has approved the photo. */
export const checkStudentVerification = async (taker: Taker) =>
  apiClient.get<QuizVerificationReply>(resolveRoute('quiz.checkStudentVerification'), {
    query: taker,
  });
