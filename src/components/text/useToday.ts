import dayjs from 'dayjs';
import {useSyncExternalStore} from 'react';
import {AppState} from 'react-native';

let today = dayjs().startOf('day');

/** The same object for as long as the day lasts, in the phone's present time zone. */
const currentDay = () => {
  const now = dayjs().startOf('day');
  today = now.valueOf() === today.valueOf() ? today : now;
  return today;
};

/** A timer sleeps with the phone, so coming back to the app counts as well. */
const watchDay = (changed: () => void) => {
  let timer: ReturnType<typeof setTimeout>;
  const awaitMidnight = () => {
    timer = setTimeout(
      () => {
        changed();
        awaitMidnight();
      },
      dayjs().add(1, 'day').startOf('day').diff(dayjs()) + 1,
    );
  };
  awaitMidnight();
  const returns = AppState.addEventListener('change', changed);
  return () => {
    clearTimeout(timer);
    returns.remove();
  };
};

/**
 * The phone's own day, anew after midnight. A drawing takes it from here: `new Date()` in it may
 * stay what it was first.
 */
export const useToday = () => useSyncExternalStore(watchDay, currentDay);
