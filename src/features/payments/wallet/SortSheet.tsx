import {useState} from 'react';
import {StyleSheet} from 'react-native';

import sortIcon from '@/Assets/Images/Wallet/Sortby.png';
import {ChoiceList} from '@/components/popups/ChoiceList';
import {FilterSheet} from '@/components/popups/FilterSheet';

export const filters = [
  {value: 2, name: 'All', list: 'income_expense_array'},
  {value: 0, name: 'Credit', list: 'incomjosnarray'},
  {value: 1, name: 'Debit', list: 'expensejsonarray'},
] as const;
export type WalletFilter = (typeof filters)[number]['value'];

type Props = {
  isModalVisible: boolean;
  toggleModal: () => void;
  setFilter: (filter: WalletFilter) => void;
};

/** Shows credits, debits or both; without a choice both. */
export const SortSheet = ({isModalVisible, toggleModal, setFilter}: Props) => {
  const [picked, setPicked] = useState<WalletFilter>();
  return (
    <FilterSheet
      isModalVisible={isModalVisible}
      toggleModal={toggleModal}
      title="Sort by"
      icon={sortIcon}
      scrolls
      onApply={() => setFilter(picked ?? 2)}
    >
      <ChoiceList
        choices={filters}
        isChosen={({value}) => value === picked}
        onChoose={({value}) => setPicked(value)}
        style={styles.list}
      />
    </FilterSheet>
  );
};

const styles = StyleSheet.create({
  // The rows keep a distance of their own.
  list: {margin: -10},
});
