import {useState} from 'react';

/**
 * The filter of a list as it was received. Once that has changed, as after a decision, every row shows
 * again, although the filter keeps its mark.
 */
export const useListFilter = <Filter>(everything: Filter, received: unknown) => {
  const [chosen, setChosen] = useState({filter: everything, of: received});
  return {
    marked: chosen.filter,
    filter: chosen.of === received ? chosen.filter : everything,
    setFilter: (filter: Filter) => setChosen({filter, of: received}),
  };
};
