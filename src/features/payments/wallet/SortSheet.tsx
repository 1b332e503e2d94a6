import {useState} from 'react';
import {Image, StyleSheet, View} from 'react-native';

import sortIcon from '@/Assets/Images/Wallet/Sortby.png';
import {BottomModal} from '@/components/popups/BottomModal';
import {ChoiceList} from '@/components/popups/ChoiceList';
import {HangingCard, PopupHeading} from '@/components/popups/HangingCard';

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
  const apply = () => {
    setFilter(picked ?? 2);
    toggleModal();
  };
  return (
    <BottomModal
      isModalVisible={isModalVisible}
      toggleModal={toggleModal}
      isCrossButtonActive
      label="Sort by"
    >
      <HangingCard scrolls>
        <View style={styles.top}>
          <Image source={sortIcon} style={styles.icon} />
          <PopupHeading>Sort by</PopupHeading>
        </View>
        <ChoiceList
          choices={filters}
          isChosen={({value}) => value === picked}
          onChoose={({value}) => setPicked(value)}
          onApply={apply}
        />
      </HangingCard>
    </BottomModal>
  );
};

const styles = StyleSheet.create({
  top: {flexDirection: 'row', gap: 10, paddingTop: 18, paddingHorizontal: 18},
  icon: {width: 22, height: 22},
});
