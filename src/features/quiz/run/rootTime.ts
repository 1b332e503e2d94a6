import {useObserved, observable} from './observable';

/** The seconds that the running test has left. Only what shows them is rendered each second. */
const rootTime = observable({seconds: 0});

export const setRootTime = (seconds: number) => rootTime.set({seconds});
export const useRootTime = () => useObserved(rootTime).seconds;

/** Seconds as a time of the day: after 23 hours they begin anew. */
export const clockText = (time: number) => {
  const ofDay = ((time % 86_400) + 86_400) % 86_400;
  return [ofDay / 3600, (ofDay / 60) % 60, ofDay % 60]
    .map(part => String(Math.floor(part)).padStart(2, '0'))
    .join(':');
};
