import {useEffect, useRef} from 'react';

/**
 * For requests that a tap starts: `begin()` gives the question whether this one still counts. The next
 * `begin()` and the closing of the screen end that. What a screen loads by itself is a `useLoad`.
 */
export const useLastRequest = () => {
  const turn = useRef(0);
  useEffect(() => () => void turn.current++, []);
  return () => {
    const mine = ++turn.current;
    return () => mine === turn.current;
  };
};
