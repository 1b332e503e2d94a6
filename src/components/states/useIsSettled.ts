import {useEffect, useState} from 'react';

/** Whether something has stood for a moment: the second tap of a quick finger means what was there before. */
export const useIsSettled = (isOpen = true) => {
  const [isSettled, setIsSettled] = useState(false);
  useEffect(() => {
    if (isOpen) {
      const timer = setTimeout(() => setIsSettled(true), 300);
      return () => {
        clearTimeout(timer);
        setIsSettled(false);
      };
    }
  }, [isOpen]);
  return isSettled;
};
