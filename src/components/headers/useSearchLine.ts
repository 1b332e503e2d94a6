import {useState} from 'react';

/** The text of a `SearchLine`, which is empty while the line is closed; `{...line}` ties the line to it. */
export const useSearchLine = () => {
  const [isOpen, setIsOpen] = useState(false);
  const [search, setSearch] = useState('');
  const line = {
    isOpen,
    setIsOpen: (next: boolean) => {
      setIsOpen(next);
      setSearch('');
    },
    onChangeText: setSearch,
  };
  return {search, line};
};
