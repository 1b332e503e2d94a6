import {StyleSheet, View} from 'react-native';

import {BottomModal, type BottomModalProps} from './BottomModal';
import {HangingCard} from './HangingCard';
import {MonthCalendar, type DayInput} from './MonthCalendar';

type DatePickerModalProps = Pick<BottomModalProps, 'isModalVisible' | 'toggleModal'> & {
  date?: DayInput;
  minDate?: DayInput;
  maxDate?: DayInput;
  /** Gets the start of the chosen day, as a local date. */
  setDate: (day: Date) => void;
};

/** A month calendar; a tap on a day hands it over and closes the pop-up. */
export const DatePickerModal = ({
  isModalVisible,
  toggleModal,
  setDate,
  ...days
}: DatePickerModalProps) => (
  <BottomModal
    isModalVisible={isModalVisible}
    toggleModal={toggleModal}
    isCrossButtonActive
    label="Choose a day"
  >
    <HangingCard>
      <View style={styles.content}>
        <MonthCalendar
          {...days}
          onDay={day => {
            setDate(day);
            toggleModal();
          }}
        />
      </View>
    </HangingCard>
  </BottomModal>
);

const styles = StyleSheet.create({content: {padding: 10}});
