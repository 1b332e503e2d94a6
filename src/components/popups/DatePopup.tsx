import {StyleSheet, View} from 'react-native';

import {backdropColours} from '@/styling/colours';
import {Colors} from '@/styling/variables';

import {MonthCalendar, type DayInput} from './MonthCalendar';
import {PopupLayer} from './PopupLayer';

type DatePopupProps = {
  visible: boolean;
  date?: DayInput;
  minDate?: DayInput;
  maxDate?: DayInput;
  onDay: (day: Date) => void;
  /** A tap beside the calendar or the back button: no day was chosen. */
  onClose: () => void;
};

/** A calendar over a dark screen that hands back a day; the owner hides it. */
export const DatePopup = ({visible, onDay, onClose, ...days}: DatePopupProps) => (
  <PopupLayer
    visible={visible}
    label="Choose a day"
    backdrop={backdropColours.calendar}
    onClose={onClose}
    onBackdropPress={onClose}
  >
    <View style={styles.card}>
      <MonthCalendar {...days} onDay={onDay} />
    </View>
  </PopupLayer>
);

const styles = StyleSheet.create({
  card: {marginHorizontal: 10, padding: 10, borderRadius: 10, backgroundColor: Colors.white},
});
