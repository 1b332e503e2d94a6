import {useState} from 'react';

import {ChipGrid} from '@/components/lists/ChipGrid';
import type {Choice, Id} from '@/contract/common';
import {sameId} from '@/lib/sameId';

import {FilterSheet, type FilterSheetProps} from './FilterSheet';

type Props = Pick<FilterSheetProps, 'isModalVisible' | 'toggleModal'> & {
  years: Choice[];
  /** the one that is shown */
  year?: Id;
  setYear: (year: Id) => void;
  /** for "Apply" on the year that is shown already */
  reload: () => unknown;
};

/** Chooses the school year of a list. A tap marks one; only "Apply" asks for it. */
export const YearSheet = ({years, year, setYear, reload, ...frame}: Props) => {
  const [tapped, setTapped] = useState<Id>();
  const marked = tapped ?? year;
  const apply = () => {
    if (marked === undefined || sameId(marked, year)) {
      void reload();
    } else {
      setYear(marked);
    }
  };
  return (
    <FilterSheet {...frame} title="Select Academic Year" onApply={apply}>
      <ChipGrid
        choices={years}
        isChosen={({id}) => sameId(id, marked)}
        onChoose={({id}) => setTapped(id)}
      />
    </FilterSheet>
  );
};
