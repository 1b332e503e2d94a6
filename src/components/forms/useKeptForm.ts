import {serverDay} from '@/components/text/dates';
import {useToday} from '@/components/text/useToday';

import type {Form} from './useForm';
import {useKeptAnswers} from './useKeptAnswers';

type Kept<Values> = {values: Values; attempts: number; day: string};

type Options<Values> = {
  form: Form<Values>;
  /** what `useAddOnce` gives */
  sendOnce: {doubtNext: () => void};
  isSent: boolean;
  /** The texts and files. On a later day the rest is chosen anew: "Today" is another day, a list has changed. */
  lasting: readonly (keyof Values)[];
};

/**
 * `useKeptAnswers` for a form that adds something. `page` is the screen's name, and what else tells it
 * from others.
 */
export const useKeptForm = <Values extends object>(
  page: string,
  {form, sendOnce, isSent, lasting}: Options<Values>,
) => {
  const {values, attempts, isChanged} = form;
  const day = serverDay(useToday(isChanged));
  const unsent: Kept<Values> | undefined =
    isChanged && !isSent ? {values, attempts, day} : undefined;
  useKeptAnswers(page, unsent, kept => {
    const counts = ([field]: [string, unknown]) =>
      kept.day === day || lasting.includes(field as keyof Values);
    const left = Object.fromEntries(Object.entries(kept.values).filter(counts));
    form.restore(left as Partial<Values>, kept.attempts);
    if (kept.attempts) {
      sendOnce.doubtNext();
    }
  });
};
