import type {Dayjs} from 'dayjs';
import {useState} from 'react';

import {useToday} from '@/components/text/useToday';
import {parseDay, serverDay} from '@/lib/dates';

import {useDraft} from './useDraft';
import type {Form} from './useForm';
import type {Sending} from './useSending';

type Kept<Values> = {values: Values; wasSent: boolean; day: string};

type Options<Values> = {
  form: Form<Values>;
  sending: Pick<Sending<never>, 'busy' | 'done'>;
  /** what `useAddOnce` gives */
  sendOnce: {doubtNext: () => void};
  /** What the values of one day are on the next, where "Today" is another. */
  onNewDay?: (values: Values, before: Dayjs, today: Dayjs) => Partial<Values>;
};

/**
 * `useDraft` for a form that adds something, and that its `onSent` clears. `page` is the screen's
 * name, and what else tells it from others.
 */
export const useFormDraft = <Values extends object>(
  page: string,
  {form, sending, sendOnce, onNewDay}: Options<Values>,
) => {
  const {values, isChanged} = form;
  const [wasSent, setWasSent] = useState(false);
  if (sending.busy && !wasSent) {
    setWasSent(true);
  }
  const today = useToday();
  const [day, setDay] = useState(today);
  if (day !== today) {
    setDay(today);
    if (isChanged && onNewDay) {
      form.fill(onNewDay(values, day, today));
    }
  }
  const unsent: Kept<Values> | undefined =
    isChanged && !sending.done ? {values, wasSent, day: serverDay(today)} : undefined;
  useDraft(page, unsent, kept => {
    const keptOn = parseDay(kept.day) ?? today;
    const changes = keptOn.isSame(today, 'day') ? {} : onNewDay?.(kept.values, keptOn, today);
    form.restore({...kept.values, ...changes});
    if (kept.wasSent) {
      setWasSent(true);
      sendOnce.doubtNext();
    }
  });
};
