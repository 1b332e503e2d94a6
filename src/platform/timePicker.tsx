import DateTimePicker, {DateTimePickerAndroid} from '@react-native-community/datetimepicker';
import {Platform} from 'react-native';

type Answer = {onTime: (time: Date) => void; onClose: () => void};

/** Android's own time dialog; gives back how to take it away. Where there is none, the wheel is shown. */
export const openTimeDialog =
  Platform.OS === 'android'
    ? (time: Date, {onTime, onClose}: Answer) => {
        DateTimePickerAndroid.open({
          value: time,
          mode: 'time',
          onValueChange: (_, chosen) => onTime(chosen),
          onDismiss: onClose,
        });
        return () => void DateTimePickerAndroid.dismiss('time');
      }
    : undefined;

export const TimeWheel = ({time, onChange}: {time: Date; onChange: (time: Date) => void}) => (
  <DateTimePicker
    value={time}
    mode="time"
    display="spinner"
    themeVariant="light"
    onValueChange={(_, chosen) => onChange(chosen)}
  />
);
