import dayjs, {type Dayjs} from 'dayjs';
import {useState} from 'react';

import {useToday} from '@/components/text/useToday';

/**
 * The day that something is about: today until another one is chosen. After midnight today is the new
 * day, but not while `isHeld`: nothing that somebody is at work on moves to another day.
 */
export const useChosenDay = (isHeld = false) => {
  const now = useToday();
  const [today, setToday] = useState(now);
  if (!isHeld && today !== now) {
    setToday(now);
  }
  const [chosen, setChosen] = useState<Dayjs>();
  const choose = (day: Date | Dayjs) =>
    setChosen(today.isSame(day, 'day') ? undefined : dayjs(day).startOf('day'));
  return {today, day: chosen ?? today, choose};
};
