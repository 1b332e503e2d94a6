import dayjs from 'dayjs';

import {NotSent, wentWrong} from '@/lib/failureText';

import {formBody, type Field} from './formTexts';
import {textOf, type NextPage, type Payment} from './payment';

/** What the next step can't do without; a gateway that leaves it out has not answered. */
export const needed = (value: unknown) => {
  if (!value) {
    throw new NotSent(wentWrong, 'fault');
  }
  return textOf(value);
};

export const post = (url: string, fields: readonly Field[]): NextPage => ({
  route: 'PayWeb',
  params: {url: needed(url), method: 'POST', formBody: formBody(fields)},
});
export const link = (url: unknown): NextPage => ({route: 'PayWeb', params: {url: needed(url)}});

export const query = (fields: Record<string, unknown>) => formBody(Object.entries(fields));
export const enrolment = ({student}: Payment) => student.enrollmentno ?? '';

export const now = (pattern: string) => dayjs().format(pattern);
export const thisSecond = () => now('MM/DD/YYYY HH:mm:ss');
