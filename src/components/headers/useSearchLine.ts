import {useState} from 'react';

/** The text of a `SearchLine`, which is empty while the line is closed; `{...line}` ties the line to it. */
export const useSearchLine = (startsOpen = false) => {
  const [isOpen, setIsOpen] = useState(startsOpen);
  const [search, setSearch] = useState('');
  const line = {
    isOpen,
    setIsOpen: (next: boolean) => {
      setIsOpen(next);
      setSearch('');
    },
    value: search,
    onChangeText: setSearch,
  };
  return {search, line};
};
