import {needed, written, type Schema} from '@/components/forms/useForm';
import type {Choice} from '@/contract/common';
import type {TeacherDiaryEntry} from '@/contract/lessons';
import {choiceOf} from '@/lib/choiceOf';
import {isTextOf} from '@/lib/html/htmlText';
import {sameId} from '@/lib/sameId';

import {coverageStatuses, isCompleted, wholePercent} from './coverage';

export type DiaryValues = {
  chapter?: Choice;
  topic?: Choice;
  subtopic?: Choice;
  status?: Choice;
  coverage: string;
  remark: string;
  /** "05-03-2026" */
  date: string;
};

/** In the order in which an alert names them. */
export const diaryRules: Partial<Schema<DiaryValues>> = {
  chapter: [needed('Please select chapter')],
  topic: [needed('Please select topic')],
  subtopic: [needed('Please select sub topic')],
  status: [needed('Please select status')],
  coverage: [
    written('Please enter coverage percentage'),
    [
      'Coverage percentage should be in between 0 to 100',
      text => wholePercent(text) >= 0 && wholePercent(text) <= 100,
    ],
  ],
};

/** What is completed is covered as a whole; any other status begins at 0. */
export const coverageOf = ({id}: Choice) => (isCompleted(id) ? '100' : '0');

/** Whether the diary of that day has what was sent. */
export const isWritten = (entry: TeacherDiaryEntry, {subtopic, remark}: DiaryValues) =>
  sameId(entry.subtopic_id, subtopic?.id) && isTextOf(entry.remark, remark);

/** An entry that is corrected stays one of its day. */
export const valuesOf = (entry: Partial<TeacherDiaryEntry>, date: string): DiaryValues => ({
  chapter: choiceOf({id: entry.chapter_id, name: entry.chapter_name}),
  topic: choiceOf({id: entry.topic_id, name: entry.topic_name}),
  subtopic: choiceOf({id: entry.subtopic_id, name: entry.sub_topicname}),
  status: choiceOf({
    id: entry.coverage_statusid,
    name:
      entry.coverage_status ||
      coverageStatuses.find(({id}) => sameId(id, entry.coverage_statusid))?.name,
  }),
  coverage: String(entry.coverage_per ?? ''),
  remark: entry.remark ?? '',
  date,
});
