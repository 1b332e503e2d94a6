import dayjs from 'dayjs';
import {View} from 'react-native';

import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import clockIcon from '@/Assets/Images/clock-theme-icon.png';
import {DatePopup} from '@/components/popups/DatePopup';
import type {DayInput} from '@/components/popups/MonthCalendar';
import {TimePopup} from '@/components/popups/TimePopup';
import {formatDay, formatTime, serverDay} from '@/components/text/dates';

import type {FieldState} from './FieldFrame';
import {PickField} from './PickField';
import {usePicking} from './usePicking';

type Props = FieldState & {
  /** as the server takes it: "05-03-2026", "14:30"; empty until one is chosen */
  selectedValue: string;
  setSelectedValue: (value: string) => void;
};

type DayProps = Props & {
  minDate?: DayInput;
  maxDate?: DayInput;
  /** how the field shows the day */
  pattern?: string;
};

/** A day, chosen in a calendar. */
export const DayField = ({
  selectedValue,
  setSelectedValue,
  minDate,
  maxDate,
  pattern,
  ...field
}: DayProps) => {
  const {isOpen, open, close} = usePicking();
  return (
    <View>
      <PickField
        {...field}
        icon={calendarIcon}
        value={formatDay(selectedValue, pattern)}
        onPress={open}
      />
      <DatePopup
        visible={isOpen}
        date={selectedValue}
        minDate={minDate}
        maxDate={maxDate}
        onDay={day => {
          close();
          setSelectedValue(serverDay(day));
        }}
        onClose={close}
      />
    </View>
  );
};

/** A time of the day. */
export const TimeField = ({selectedValue, setSelectedValue, ...field}: Props) => {
  const {isOpen, open, close} = usePicking();
  const [hour, minute] = selectedValue.split(':').map(Number);
  return (
    <View>
      <PickField {...field} icon={clockIcon} value={formatTime(selectedValue)} onPress={open} />
      <TimePopup
        visible={isOpen}
        time={selectedValue ? dayjs().hour(hour!).minute(minute!).toDate() : undefined}
        onTime={time => {
          close();
          setSelectedValue(dayjs(time).format('HH:mm'));
        }}
        onClose={close}
      />
    </View>
  );
};
