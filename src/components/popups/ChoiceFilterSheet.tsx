import {useState} from 'react';
import {StyleSheet} from 'react-native';

import {ChoiceList} from './ChoiceList';
import {FilterSheet, type FilterSheetProps} from './FilterSheet';

export type ChoiceFilterProps<Value extends string> = Pick<
  FilterSheetProps,
  'isModalVisible' | 'toggleModal' | 'title'
> & {
  choices: readonly {name: string; value: Value}[];
  /** Gets the value to show, or '' to show everything again. */
  setFilter: (value: Value | '') => void;
  /** the name of a first row that shows everything: "All Classes" */
  all?: string;
  /** `false` leaves "Reset" out, which an "All" row can stand for */
  hasReset?: boolean;
};

/** Filters a list by one of a few values; the mark stays from one opening to the next. */
export const ChoiceFilterSheet = <Value extends string>({
  choices,
  setFilter,
  all,
  hasReset = true,
  ...frame
}: ChoiceFilterProps<Value>) => {
  const [marked, setMarked] = useState<Value | ''>('');
  const reset = () => {
    setMarked('');
    setFilter('');
  };
  return (
    <FilterSheet
      {...frame}
      scrolls
      onApply={() => setFilter(marked)}
      onReset={hasReset ? reset : undefined}
    >
      <ChoiceList
        choices={all ? [{name: all, value: '' as const}, ...choices] : choices}
        isChosen={({value}) => value === marked}
        onChoose={({value}) => setMarked(value)}
        style={styles.list}
      />
    </FilterSheet>
  );
};

const styles = StyleSheet.create({
  // The rows keep a distance of their own.
  list: {margin: -10},
});
