import {useState} from 'react';

import {useReturn} from '@/components/states/useReturn';

/**
 * The filter of a list of requests. After a decision, an application or a withdrawal every row shows
 * again, although the filter keeps its mark.
 */
export const useListFilter = <Filter>(everything: Filter) => {
  const [marked, setMarked] = useState(everything);
  const [filter, setFilter] = useState(everything);
  const showAll = () => setFilter(everything);
  useReturn(wasSent => wasSent && showAll());
  return {
    marked,
    filter,
    setFilter: (next: Filter) => {
      setMarked(next);
      setFilter(next);
    },
    showAll,
  };
};
