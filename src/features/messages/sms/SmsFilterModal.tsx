import {useState} from 'react';

import {FilterSheet, type FilterSheetProps} from '@/components/popups/FilterSheet';
import {PeriodFields} from '@/components/popups/PeriodFields';
import {noPeriod, type Period} from '@/lib/period';

type Props = Pick<FilterSheetProps, 'isModalVisible' | 'toggleModal'> & {
  /** Gets the period to show, or nothing to show every message again. */
  setPeriod: (period: Period | undefined) => void;
};

/** Chooses a period; the days stay from one opening to the next. */
export const SmsFilterModal = ({setPeriod, ...frame}: Props) => {
  const [days, setDays] = useState(noPeriod);
  const reset = () => {
    setDays(noPeriod);
    setPeriod(undefined);
  };
  return (
    <FilterSheet
      {...frame}
      onApply={() => setPeriod(days.from && days.to ? days : undefined)}
      onReset={reset}
    >
      <PeriodFields period={days} setPeriod={setDays} />
    </FilterSheet>
  );
};
