import {useState} from 'react';

import {useToday} from '@/components/text/useToday';

/**
 * The day that "Today" and "Tomorrow" go by. Once one of them is chosen, midnight no longer moves it: the
 * dates that the choices show are the ones that are sent.
 */
export const useDayOfChoice = (isChosen: boolean) => {
  const today = useToday();
  const [day, setDay] = useState(today);
  if (!isChosen && day !== today) {
    setDay(today);
  }
  return day;
};
