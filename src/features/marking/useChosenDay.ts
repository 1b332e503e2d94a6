import dayjs, {type Dayjs} from 'dayjs';
import {useState} from 'react';

import {useToday} from '@/components/text/useToday';

/** The day that something is about: today until another one is chosen. `isHeld` is that of `useToday`. */
export const useChosenDay = (isHeld = false) => {
  const today = useToday(isHeld);
  const [chosen, setChosen] = useState<Dayjs>();
  const choose = (day: Date | Dayjs) =>
    setChosen(today.isSame(day, 'day') ? undefined : dayjs(day).startOf('day'));
  return {today, day: chosen ?? today, choose};
};
