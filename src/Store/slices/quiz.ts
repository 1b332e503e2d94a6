/*
 * Keeps the state of the quiz screens: the lists for students and staff, the instruction and start
 * data, and the progress of a running quiz. Several values share one operation with their loading
 * flag, while the progress is kept through plain setters, field by field. Nothing here ties the
 * parallel answer, attachment and status lists together, so the caller must dispatch the matching
 * setters when it moves to another section.
 */
import {createSlice} from '@reduxjs/toolkit';

import type {Id} from '@/contract/common';
import type {
  AttachmentSlots,
  GroupQuizStartData,
  QuizLists,
  QuizQuestion,
  QuizResult,
  QuizStartData,
  QuizVerification,
  StaffQuizRecord,
} from '@/contract/quiz';

import {operationsOf} from '../operations';

type QuizState = {
  /**
   * An object once there is an answer and an empty list before it, so a reader must tell the two
   * apart before it uses a field.
   */
  quizData: QuizLists | never[];
  teacherQuizData: StaffQuizRecord[];
  teacherCompleteQuizData: StaffQuizRecord[];
  /**
   * Shared by `setQuiz` and `setTeacherQuiz`, so it does not tell which of the two lists is
   * awaited. The completed list is set without a flag.
   */
  isQuizLoading: boolean;
  quizInstruction: string;
  isQuizInstructionLoading: boolean;
  isQuizStartLoading: boolean;
  /**
   * Takes one of two start shapes, or an empty list before a quiz is started.
   */
  quizStartData: QuizStartData | GroupQuizStartData | never[];
  quizDuration: number;
  quizResult: QuizResult;
  quizErrorMessage: string;
  isSaveAnswerLoading: boolean;
  setIsSaveAnswerLoading?: boolean;
  isQuizResultLoading: boolean;
  /**
   * A callback kept in the state, null while there is none. A function has no form in JSON, so it
   * cannot come back from a stored copy.
   */
  submitQuizFunc: (() => void) | null;
  /**
   * This list and the next two hold whole questions, whereas `quizAnswerData` and
   * `quizQuestionStatus` hold ids.
   */
  reviewLater: QuizQuestion[];
  unVisitedQuestion: QuizQuestion[];
  answeredList: QuizQuestion[];
  visitedQuestions: unknown[];
  /** the section on the screen; the `Main` lists hold one row for each section */
  quizAnswerData: Id[];
  quizAttachmentData: unknown[];
  quizAttachmentJsonArray: AttachmentSlots[];
  quizAttachmentJson: AttachmentSlots;
  quizQuestionStatus: Id[];
  quizAnswerMainData: Id[][];
  quizAttachmentMainData: unknown[];
  quizAttachmentJsonMainArray: AttachmentSlots[][];
  quizQuestionMainStatus: Id[][];
  quizIdToStart: Id;
  quizIsConsolidatedView: boolean;
  quizIsGroupView: boolean;
  isConsolidateSubmitLoading: boolean;
  /**
   * False until there is a verification, then the verification itself. A plain truth test
   * therefore tells only that one exists, not what it says.
   */
  isAllowedForQuiz: QuizVerification | false;
  isLiveProctoring: boolean;
};

const initialState: QuizState = {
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

const {data, set} = operationsOf(initialState);

/**
 * The keys become the action names and the strings name fields of `QuizState`, so a renamed field
 * needs its string changed here as well.
 */
export const quiz = createSlice({
  name: 'quiz',
  initialState,
  reducers: {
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
  },
});
