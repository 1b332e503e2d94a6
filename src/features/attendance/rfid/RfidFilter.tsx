import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ChipGrid} from '@/components/lists/ChipGrid';
import {FilterSheet} from '@/components/popups/FilterSheet';
import {PeriodFields} from '@/components/popups/PeriodFields';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {useToday} from '@/components/text/useToday';
import {parseDay} from '@/lib/dates';
import {noPeriod} from '@/lib/period';

import {lastWeek, type PunchPeriod} from './punchPeriod';

const options = [
  {name: 'Last 7 Days', days: 7},
  {name: 'Last 30 Days', days: 30},
  {name: 'Custom', days: undefined},
];

type Props = {
  isModalVisible: boolean;
  toggleModal: () => void;
  onApply: (period: PunchPeriod) => void;
};

/** The last days, or a period of one's own: its two days count only while "Custom" is marked. */
export const RfidFilter = ({onApply, ...frame}: Props) => {
  const today = useToday();
  const [marked, setMarked] = useState(options[0]!);
  const [own, setOwn] = useState(noPeriod);
  const [showsOwn, setShowsOwn] = useState(false);
  const choose = (option: typeof marked) => {
    setMarked(option);
    setShowsOwn(!option.days && !showsOwn);
    if (option.days) {
      setOwn(noPeriod);
    }
  };
  const apply = () => {
    if (marked.days) {
      return onApply({days: marked.days});
    }
    if (!own.from || !own.to) {
      return false;
    }
    if (parseDay(own.to)?.isAfter(today)) {
      ShowAlert('Please Select toDate less than current Date');
      return false;
    }
    return onApply(own);
  };
  const reset = () => {
    setMarked(options[0]!);
    setShowsOwn(false);
    onApply(lastWeek);
  };
  return (
    <FilterSheet {...frame} onApply={apply} onReset={reset}>
      <View style={styles.fields}>
        <ChipGrid choices={options} isChosen={one => one === marked} onChoose={choose} />
        {showsOwn && <PeriodFields marksFirst period={own} setPeriod={setOwn} />}
      </View>
    </FilterSheet>
  );
};

const styles = StyleSheet.create({fields: {gap: 16}});
