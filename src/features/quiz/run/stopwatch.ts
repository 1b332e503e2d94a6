import {AppState} from 'react-native';

/**
 * Counts the ms that really pass. The phone's steady clock stands still while it sleeps, and its
 * clock of the day can be set: that one counts only for the time away.
 */
export const startStopwatch = (onReturn: () => void) => {
  let passed = 0;
  let steady = performance.now();
  let day = Date.now();
  let away: {day: number; passed: number} | null = null;

  const read = () => {
    const now = performance.now();
    passed += now - steady;
    steady = now;
    day = Date.now();
    return passed;
  };

  const watch = AppState.addEventListener('change', state => {
    if (state !== 'active') {
      // From the last reading on: a phone can fall asleep before it tells.
      away ??= {day, passed};
      return;
    }
    read();
    if (away) {
      passed = Math.max(passed, away.passed + day - away.day);
      away = null;
      onReturn();
    }
  });
  return {read, stop: () => watch.remove()};
};
