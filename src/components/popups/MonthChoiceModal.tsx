import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ChipGrid} from '@/components/lists/ChipGrid';
import {monthNames} from '@/lib/days';

import {BottomModal, type BottomModalProps} from './BottomModal';
import {HangingCard, PopupHeading} from './HangingCard';
import {PopupButtons} from './PopupButtons';

type MonthChoiceModalProps = Pick<BottomModalProps, 'isModalVisible' | 'toggleModal'> & {
  /** The marked month, 1 to 12, or none. */
  onSelect: (month: number | undefined) => void;
  onReset: () => void;
  /** the month that holds while no other one is marked */
  applied?: number;
  selectTitle?: string;
};

/** The twelve months; the mark stays from one opening to the next. The owner's handlers close the pop-up. */
export const MonthChoiceModal = ({
  isModalVisible,
  toggleModal,
  onSelect,
  onReset,
  applied,
  selectTitle = 'Select',
}: MonthChoiceModalProps) => {
  const [tapped, setTapped] = useState<number>();
  const marked = tapped ?? applied;
  return (
    <BottomModal
      isModalVisible={isModalVisible}
      toggleModal={toggleModal}
      isCrossButtonActive
      label="Select Month"
    >
      <HangingCard>
        <View style={styles.content}>
          <PopupHeading>Select Month</PopupHeading>
          <View style={styles.months}>
            <ChipGrid
              choices={monthNames}
              isChosen={(_, index) => marked === index + 1}
              onChoose={(_, index) => setTapped(marked === index + 1 ? undefined : index + 1)}
            />
          </View>
          <PopupButtons
            no="Reset"
            onNo={() => {
              setTapped(undefined);
              onReset();
            }}
            yes={selectTitle}
            onYes={() => onSelect(marked)}
          />
        </View>
      </HangingCard>
    </BottomModal>
  );
};

const styles = StyleSheet.create({
  content: {padding: 20},
  months: {marginBottom: 20},
});
