import {sameId} from '@/components/text/sameId';
import type {Id, ServerAttachment, Switch} from '@/contract/common';
import type {AttachmentSlots, NewSlotFile, QuizAnswer, QuizQuestion} from '@/contract/quiz';
import type {FormPart} from '@/services/http/uploadForm';

/** How far the student has come with a question. */
export const Status = {answered: 1, notAnswered: 2, later: 3, notVisited: 4} as const;

export const isWritten = ({questiontypeid}: QuizQuestion) => sameId(questiontypeid, 1);
export const isChoice = ({questiontypeid}: QuizQuestion) => sameId(questiontypeid, 2);

/** Settings arrive as true, a number or a text. */
export const isOn = (value: Switch | undefined) => Boolean(value);

export const isStatus = (status: Id | undefined, code: number) =>
  parseInt(String(status), 10) === code;

export const countOf = (statuses: readonly Id[], code: number) =>
  statuses.filter(status => isStatus(status, code)).length;

/** Files by their slots; the server writes none as "{}", as an empty text or not at all. */
export const readSlots = (value: unknown): AttachmentSlots => {
  if (typeof value === 'string') {
    try {
      return readSlots(JSON.parse(value || '{}'));
    } catch {
      return {};
    }
  }
  const slots = value && typeof value === 'object' && !Array.isArray(value) ? value : {};
  return Object.fromEntries(Object.entries(slots).filter(([, file]) => file));
};

export const isNewFile = (file: ServerAttachment | NewSlotFile): file is NewSlotFile =>
  'is_new_file' in file;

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
  const saved: QuizAnswer | null | undefined = question.studentQuizQuestionAnswer;
  if (!saved) {
    return {answer: '', slots: {}, status: Status.notVisited};
  }
  const held = isChoice(question)
    ? {answer: parseInt(String(saved.optionids), 10), slots: {}}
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

/** How many files an answer takes. */
export const answerSlots = 5;
export const slotName = (number: number) => `image_${number}`;

/** The form of an answer: its new files, then its fields. `emptied` are the slots that lost a file. */
export const answerForm = (
  taker: Taker,
  question: QuizQuestion,
  {answer, slots}: Held,
  emptied: ReadonlySet<string>,
  issubmit: boolean,
): FormPart[] => {
  const numbered = Array.from({length: answerSlots}, (_, at) => slotName(at + 1));
  const files = Object.entries(slots).flatMap(([slot, file]) =>
    numbered.includes(slot) && isNewFile(file) ? [file] : [],
  );
  const changed = numbered.map((slot, at) => [
    `attachment_${at + 1}_changed`,
    emptied.has(slot) || files.some(({name}) => name === slot),
  ]);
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

/** Puts picked files into the first free slots; `left` counts those that found none. */
export const fillSlots = (
  slots: AttachmentSlots,
  files: readonly Pick<NewSlotFile, 'type' | 'size' | 'uri'>[],
  most: number,
) => {
  const filled = {...slots};
  let left = 0;
  for (const {type, size, uri} of files) {
    const name = Array.from({length: most}, (_, at) => slotName(at + 1)).find(
      slot => !filled[slot],
    );
    if (name) {
      filled[name] = {name, type, size, uri, is_new_file: true};
    } else {
      left++;
    }
  }
  return {slots: filled, left};
};

export const withoutSlot = (slots: AttachmentSlots, slot: string): AttachmentSlots =>
  Object.fromEntries(Object.entries(slots).filter(([name]) => name !== slot));
