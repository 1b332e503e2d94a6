import {useState} from 'react';

import {ShowAlert} from '@/components/popups/ShowAlert';

/** Whether the pop-up of a field stands. `notYet` says in its place what has to be chosen before. */
export const usePicking = (notYet?: string) => {
  const [isOpen, setIsOpen] = useState(false);
  return {
    isOpen,
    open: () => (notYet ? ShowAlert(notYet) : setIsOpen(true)),
    close: () => setIsOpen(false),
  };
};
