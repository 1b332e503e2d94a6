import {useState} from 'react';

import {useToday} from '@/components/text/useToday';
import {serverDay} from '@/lib/dates';

import {useDraft} from './useDraft';
import type {Form} from './useForm';
import type {Sending} from './useSending';

type Kept<Values> = {values: Values; wasSent: boolean; day: string};

type Options<Values> = {
  form: Form<Values>;
  sending: Pick<Sending<never>, 'busy' | 'done'>;
  /** what `useAddOnce` gives */
  sendOnce: {doubtNext: () => void};
  /** The fields that say a day: on a later one they are chosen anew, since "Today" is another. */
  days?: readonly (keyof Values)[];
};

/**
 * `useDraft` for a form that adds something, and that its `onSent` clears. `page` is the screen's
 * name, and what else tells it from others.
 */
export const useFormDraft = <Values extends object>(
  page: string,
  {form, sending, sendOnce, days = []}: Options<Values>,
) => {
  const {values, isChanged} = form;
  const [wasSent, setWasSent] = useState(false);
  if (sending.busy && !wasSent) {
    setWasSent(true);
  }
  const day = serverDay(useToday(isChanged));
  const unsent: Kept<Values> | undefined =
    isChanged && !sending.done ? {values, wasSent, day} : undefined;
  useDraft(page, unsent, kept => {
    const counts = ([field]: [string, unknown]) =>
      kept.day === day || !days.includes(field as keyof Values);
    form.restore(Object.fromEntries(Object.entries(kept.values).filter(counts)) as Partial<Values>);
    if (kept.wasSent) {
      setWasSent(true);
      sendOnce.doubtNext();
    }
  });
};
