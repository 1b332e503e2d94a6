import {useEffect, useRef} from 'react';

/**
 * For requests that a tap starts: `begin()` gives a function that tells whether this request still
 * counts. It does so until the next `begin()`, or until the screen closes. What a screen loads by itself
 * is a `useLoad`.
 */
export const useLastRequest = () => {
  const turn = useRef(0);
  useEffect(() => () => void turn.current++, []);
  return () => {
    const mine = ++turn.current;
    return () => mine === turn.current;
  };
};
