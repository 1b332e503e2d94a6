import type {Id} from '@/contract/common';
import type {AttachmentSlots, QuizQuestion} from '@/contract/quiz';
import {sameId} from '@/lib/sameId';
import {readSlots, slotChanges} from '@/lib/slots';
import type {FormPart} from '@/services/http/uploadForm';

/** How far the student has come with a question. */
export const Status = {answered: 1, notAnswered: 2, later: 3, notVisited: 4} as const;

export const isWritten = ({questiontypeid}: QuizQuestion) => sameId(questiontypeid, 1);
export const isChoice = ({questiontypeid}: QuizQuestion) => sameId(questiontypeid, 2);

export const isStatus = (status: Id | undefined, code: number) =>
  parseInt(String(status), 10) === code;

export const countOf = (statuses: readonly Id[], code: number) =>
  statuses.filter(status => isStatus(status, code)).length;

/** What the phone holds of one question. */
export type Held = {answer: Id; slots: AttachmentSlots; status: Id};

/** Whether what is held of a question answers it. */
export const hasAnswer = (question: QuizQuestion, {answer, files}: {answer: Id; files: number}) =>
  isChoice(question)
    ? answer !== '' && Number.isFinite(Number(answer))
    : answer !== '' || (isWritten(question) && files > 0);

const isAnswered = (question: QuizQuestion, {answer, slots}: Pick<Held, 'answer' | 'slots'>) =>
  hasAnswer(question, {answer, files: Object.keys(slots).length});

/** A question as the server keeps it. */
export const heldAtStart = (question: QuizQuestion): Held => {
  const saved = question.studentQuizQuestionAnswer;
  if (!saved) {
    return {answer: '', slots: {}, status: Status.notVisited};
  }
  const held = isChoice(question)
    ? {answer: parseInt(String(saved.optionids), 10) || '', slots: {}}
    : {answer: saved.option_contents ?? '', slots: readSlots(saved.student_attachment_object)};
  return {...held, status: isAnswered(question, held) ? Status.answered : Status.notVisited};
};

/** Only the student's own tap takes the mark from a question. */
export const statusAfterSave = (question: QuizQuestion, held: Held): Id => {
  if (isStatus(held.status, Status.later)) {
    return held.status;
  }
  return isAnswered(question, held) ? Status.answered : Status.notAnswered;
};

export type Taker = {quizid: Id; studentid: Id};

const unused = {is_previous_attachment: '', attachmentchangecounter: ''};

/** The fields that every way to take a test sends with an answer. */
export const answerFields = (
  {quizid, studentid}: Taker,
  question: QuizQuestion,
  answer: Id,
  issubmit: boolean,
) => {
  const written = isWritten(question);
  return {
    quizid,
    studentid,
    questionid: question.id,
    questiontypeid: question.questiontypeid,
    optioncorrectids: written ? '0' : answer,
    option_contents: written ? answer : '',
    marks: question.marks,
    issubmit,
    ...unused,
  };
};

export const requestPart = (fields: object): FormPart => [
  'questionSaveRequest',
  JSON.stringify(fields),
];

/** The form of an answer: its new files, then its fields. `emptied` are the slots that lost a file. */
export const answerForm = (
  taker: Taker,
  question: QuizQuestion,
  {answer, slots}: Held,
  emptied: ReadonlySet<string>,
  issubmit: boolean,
): FormPart[] => {
  const {files, changed} = slotChanges(slots, emptied);
  return [
    ...files.map((file): FormPart => ['files', file]),
    requestPart({
      ...answerFields(taker, question, answer, issubmit),
      ...Object.fromEntries(changed),
    }),
  ];
};

/** Ends a test whose time had run out before it was opened. */
export const submitOnlyForm = ({quizid, studentid}: Taker): FormPart[] => [
  requestPart({
    quizid,
    studentid,
    questionid: '',
    questiontypeid: '',
    optioncorrectids: '',
    option_contents: '',
    marks: '',
    issubmit: true,
    ...unused,
  }),
];
