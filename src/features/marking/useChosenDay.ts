import dayjs, {type Dayjs} from 'dayjs';
import {useState} from 'react';

import {useToday} from '@/components/text/useToday';

/** The day that a screen is about: today, also after midnight, until another one is chosen. */
export const useChosenDay = () => {
  const today = useToday();
  const [chosen, setChosen] = useState<Dayjs>();
  const choose = (day: Date | Dayjs) =>
    setChosen(today.isSame(day, 'day') ? undefined : dayjs(day).startOf('day'));
  return {today, day: chosen ?? today, choose};
};
