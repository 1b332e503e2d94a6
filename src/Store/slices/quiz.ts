import type {Id} from '@/contract/common';

import {data, set, slice} from '../slice';

type QuizState = {
  quizData: unknown;
  teacherQuizData: unknown[];
  teacherCompleteQuizData: unknown[];
  isQuizLoading: boolean;
  quizInstruction: unknown;
  isQuizInstructionLoading: boolean;
  isQuizStartLoading: boolean;
  quizStartData: unknown;
  quizDuration: number;
  quizResult: Record<string, unknown>;
  quizErrorMessage: string;
  isSaveAnswerLoading: boolean;
  setIsSaveAnswerLoading?: boolean;
  isQuizResultLoading: boolean;
  submitQuizFunc: (() => void) | null;
  reviewLater: unknown[];
  unVisitedQuestion: unknown[];
  answeredList: unknown[];
  visitedQuestions: unknown[];
  quizAnswerData: unknown[];
  quizAttachmentData: unknown[];
  quizAttachmentJsonArray: unknown[];
  quizAttachmentJson: Record<string, unknown>;
  quizQuestionStatus: unknown[];
  quizAnswerMainData: unknown[];
  quizAttachmentMainData: unknown[];
  quizAttachmentJsonMainArray: unknown[];
  quizQuestionMainStatus: unknown[];
  quizIdToStart: Id;
  quizIsConsolidatedView: boolean;
  quizIsGroupView: boolean;
  isConsolidateSubmitLoading: boolean;
  isAllowedForQuiz: unknown;
  isLiveProctoring: boolean;
};

const initial: QuizState = {
  quizData: [],
  teacherQuizData: [],
  teacherCompleteQuizData: [],
  isQuizLoading: false,
  quizInstruction: '',
  isQuizInstructionLoading: false,
  isQuizStartLoading: false,
  quizStartData: [],
  quizDuration: 0,
  quizResult: {},
  quizErrorMessage: '',
  isSaveAnswerLoading: false,
  isQuizResultLoading: false,
  submitQuizFunc: null,
  reviewLater: [],
  unVisitedQuestion: [],
  answeredList: [],
  visitedQuestions: [],
  quizAnswerData: [],
  quizAttachmentData: [],
  quizAttachmentJsonArray: [],
  quizAttachmentJson: {},
  quizQuestionStatus: [],
  quizAnswerMainData: [],
  quizAttachmentMainData: [],
  quizAttachmentJsonMainArray: [],
  quizQuestionMainStatus: [],
  quizIdToStart: '',
  quizIsConsolidatedView: false,
  quizIsGroupView: false,
  isConsolidateSubmitLoading: false,
  isAllowedForQuiz: false,
  isLiveProctoring: false,
};

export const quiz = slice('quiz', initial, {
  setQuiz: data('quizData', 'isQuizLoading'),
  setTeacherQuiz: data('teacherQuizData', 'isQuizLoading'),
  setTeacherCompleteQuiz: set('teacherCompleteQuizData'),
  setQuizLoading: set('isQuizLoading'),
  setQuizInstruction: data('quizInstruction', 'isQuizInstructionLoading'),
  steIsQuizInstructionLoading: set('isQuizInstructionLoading'),
  setIsQuizStartLoading: set('isQuizStartLoading'),
  setQuizStartData: data('quizStartData', 'isQuizStartLoading'),
  setQuizDuration: set('quizDuration'),
  setQuizResult: data('quizResult', 'isQuizResultLoading'),
  setQuizErrorMessage: set('quizErrorMessage'),
  setIsSaveAnswerLoading: set('setIsSaveAnswerLoading'),
  setIsQuizResultLoading: set('isQuizResultLoading'),
  setSubmitQuizFunc: set('submitQuizFunc'),
  setQuizLater: set('reviewLater'),
  setUnvisitedQuestion: set('unVisitedQuestion'),
  setAnsweredList: set('answeredList'),
  setVisitedQuestions: set('visitedQuestions'),
  setQuizAnswerData: set('quizAnswerData'),
  setQuizAttachmentData: set('quizAttachmentData'),
  setQuizAttachmentJsonArray: set('quizAttachmentJsonArray'),
  setQuizAttachmentJson: set('quizAttachmentJson'),
  setQuizQuestionStatus: set('quizQuestionStatus'),
  setQuizAnswerMainData: set('quizAnswerMainData'),
  setQuizAttachmentMainData: set('quizAttachmentMainData'),
  setQuizAttachmentJsonMainArray: set('quizAttachmentJsonMainArray'),
  setQuizQuestionMainStatus: set('quizQuestionMainStatus'),
  setQuizIdToStart: set('quizIdToStart'),
  setQuizIsConsolidatedView: set('quizIsConsolidatedView'),
  setQuizIsGroupView: set('quizIsGroupView'),
  setIsConsolidateSubmitLoading: set('isConsolidateSubmitLoading'),
  setIsAllowedForQuiz: set('isAllowedForQuiz'),
  setIsLiveProctoring: set('isLiveProctoring'),
});
