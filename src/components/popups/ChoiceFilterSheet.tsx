import {useState} from 'react';
import {StyleSheet} from 'react-native';

import {ChoiceList} from './ChoiceList';
import {FilterSheet, type FilterSheetProps} from './FilterSheet';

export type ChoiceFilterProps<Value extends string> = Pick<
  FilterSheetProps,
  'isModalVisible' | 'toggleModal'
> & {
  choices: readonly {name: string; value: Value}[];
  /** Gets the value to show, or '' to show everything again. */
  setFilter: (value: Value | '') => void;
};

/** Filters a list by one of a few values; the mark stays from one opening to the next. */
export const ChoiceFilterSheet = <Value extends string>({
  choices,
  setFilter,
  ...frame
}: ChoiceFilterProps<Value>) => {
  const [marked, setMarked] = useState<Value | ''>('');
  const reset = () => {
    setMarked('');
    setFilter('');
  };
  return (
    <FilterSheet {...frame} scrolls onApply={() => setFilter(marked)} onReset={reset}>
      <ChoiceList
        choices={choices}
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
