import {useState} from 'react';

/** The text of the search in the dark bar, which is empty while it is closed; `{...bar}` ties the bar to it. */
export const useBarSearch = () => {
  const [search, setSearch] = useState('');
  const bar = {
    onSearch: true,
    value: search,
    onChangeText: setSearch,
    closeSearch: () => setSearch(''),
  };
  return {search, bar};
};
