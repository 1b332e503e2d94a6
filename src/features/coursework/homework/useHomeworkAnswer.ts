import dayjs from 'dayjs';
import {useState} from 'react';

import type {LocalAttachment} from '@/components/files/pickAttachments';
import {useDraft} from '@/components/forms/useDraft';
import {useReason} from '@/components/forms/useReason';
import {useSending} from '@/components/forms/useSending';
import {useSendOnce} from '@/components/forms/useSendOnce';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {useUnsent} from '@/components/states/useUnsent';
import type {ApiReply, Id} from '@/contract/common';
import type {HomeworkRecord} from '@/contract/coursework';
import {serverDay} from '@/lib/dates';
import {isTextOf} from '@/lib/html/htmlText';
import {sameId} from '@/lib/sameId';
import {useAppSelector} from '@/Store/hooks';
import {studentOf} from '@/Store/people';
import {homework as slice} from '@/Store/slices/homework';
import {store} from '@/Store/store';

import {isSubmitted} from './homeworkFacts';
import {fetchHomework, submitHomework} from './homeworkService';

const mostFiles = 5;

type Answer = {
  /** undefined until something was typed */
  text?: string;
  files: LocalAttachment[];
  /** the user tried to send it without a text */
  isMissing?: boolean;
  attempts?: number;
};
const untouched: Answer = {files: []};

/** What the list shows of an answer until the school has sent it back. */
const answered = (record: HomeworkRecord, text: string, files: LocalAttachment[]) => ({
  ...record,
  status: 'Submit' as const,
  submission_date_time: `${serverDay(dayjs())} ${dayjs().format('HH:mm')}`,
  student_submit_homework_data: {
    description: text,
    image_array: files.map(({name, uri, type}) => ({
      filename: name,
      servingUrl: uri,
      content_type: type,
    })),
  },
});

type Submit = (id: Id, text: string, files: LocalAttachment[]) => Promise<ApiReply | undefined>;

const submit: Submit = async (homeworkid, description, files) => {
  const {studentid, studentprofileid} = studentOf(store.getState());
  return submitHomework(
    {studentid, studentprofileid, homeworkid, description, student_remarks: ''},
    files,
  );
};

/** The school can't hold an earlier answer to a homework, so `before` is empty. */
const onlyOnce = {
  before: [],
  load: async () => (await fetchHomework()).data?.homework_array ?? [],
  isIt: (record: HomeworkRecord, id: Id, text: string) =>
    sameId(record.id, id) &&
    isSubmitted(record) &&
    isTextOf(record.student_submit_homework_data?.description, text),
};

const send = async (by: Submit, {id}: HomeworkRecord, text: string, files: LocalAttachment[]) => {
  const ownerOf = () => store.getState().dashboard.dataOwner;
  const owner = ownerOf();
  const reply = await by(id, text, files);
  // Meanwhile a parent may have gone on to another child, whose homework has ids of its own.
  if (reply?.success !== false && ownerOf() === owner) {
    const {setHomework, setSubmitHomework} = slice.actions;
    const list = store.getState().homework.homeworkData;
    store.dispatch(
      setHomework(list.map(one => (sameId(one.id, id) ? answered(one, text, files) : one))),
    );
    // Every list of homework that stands somewhere asks again.
    store.dispatch(setSubmitHomework({...(reply?.data as object | undefined)}));
  }
  return reply;
};

type Options = {
  /** once the school has it, wherever the user is by then */
  onAnswered?: (id: Id) => void;
  /** No word came back, or a bad one: the school may have it all the same. */
  onFailed?: () => void;
  /** leads on, for the user who is still there */
  onSent?: () => void;
};

/**
 * The answers that are being written on a screen, by their homework: they outlive the card that shows
 * them, and a failed sending. `page` is the screen's name, and what else tells it from others.
 */
export const useHomeworkAnswer = (page: string, {onAnswered, onFailed, onSent}: Options = {}) => {
  const [answers, setAnswers] = useState<Record<Id, Answer>>({});
  const [sent, setSent] = useState<Id>();
  const change = (id: Id, part: Partial<Answer>) =>
    setAnswers(before => ({...before, [id]: {...untouched, ...before[id], ...part}}));

  const submitOnce = useSendOnce(submit, onlyOnce);
  const sending = useSending(
    async (record: HomeworkRecord, text: string, files: LocalAttachment[]) => {
      setSent(record.id);
      const reply = await send(submitOnce.send, record, text, files).catch((failure: unknown) => {
        onFailed?.();
        throw failure;
      });
      if (reply?.success !== false) {
        onAnswered?.(record.id);
      }
      return reply;
    },
    {
      confirmation: 1000,
      onSent: () => {
        if (sent !== undefined) {
          setAnswers(({[sent]: _, ...others}) => others);
          onSent?.();
        }
      },
    },
  );

  const refusal = useReason(sending.refusal, answers[sent ?? '']);
  const records = useAppSelector(state => state.homework.homeworkData);
  const isAnswered = (id: string) =>
    (sending.done && sameId(id, sent)) ||
    records.some(record => sameId(record.id, id) && isSubmitted(record));
  const unsent = Object.fromEntries(
    Object.entries(answers).filter(
      ([id, {text, files}]) => (text || files.length > 0) && !isAnswered(id),
    ),
  );
  const hasUnsent = Object.keys(unsent).length > 0;
  useUnsent(hasUnsent);
  useDraft(page, hasUnsent ? unsent : undefined, kept => setAnswers(now => ({...kept, ...now})));

  const answerTo = (record: HomeworkRecord) => {
    const {id} = record;
    const {text, files, isMissing, attempts = 0} = answers[id] ?? untouched;
    const value = text ?? record.student_submit_homework_data?.description ?? '';
    return {
      value,
      files,
      attempts,
      error: isMissing ? 'Required' : text === '' ? 'Answer is required' : undefined,
      refusal: sameId(id, sent) ? refusal : undefined,
      write: (next: string) => change(id, {text: next, isMissing: false}),
      setFiles: (next: LocalAttachment[]) => change(id, {files: next}),
      submit: () => {
        if (!value) {
          change(id, {isMissing: true, attempts: attempts + 1});
        } else if (files.length > mostFiles) {
          ShowAlert('You can add only 5 attachments');
        } else {
          void sending.run(record, value, files);
        }
      },
    };
  };
  return {answerTo, sending: {...sending, refusal, busyTitle: submitOnce.busyTitle}};
};

export type HomeworkAnswer = ReturnType<ReturnType<typeof useHomeworkAnswer>['answerTo']>;
