import dayjs from 'dayjs';
import {useState, useSyncExternalStore} from 'react';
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
 * The phone's own day, anew after midnight, but not while `isHeld`: nothing that somebody is at work on
 * moves to another day. Components take it from here: `new Date()` in a render may stay what it was first.
 */
export const useToday = (isHeld = false) => {
  const now = useSyncExternalStore(watchDay, currentDay);
  const [day, setDay] = useState(now);
  if (!isHeld && day !== now) {
    setDay(now);
  }
  return day;
};
