import dayjs from 'dayjs';
import {View} from 'react-native';

import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import clockIcon from '@/Assets/Images/clock-theme-icon.png';
import {DatePopup} from '@/components/popups/DatePopup';
import type {DayInput} from '@/components/popups/MonthCalendar';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {TimePopup} from '@/components/popups/TimePopup';
import {formatDay, formatTime, serverDay} from '@/lib/dates';

import type {FieldState} from './FieldFrame';
import {PickField} from './PickField';
import {usePicking} from './usePicking';

type Props = FieldState & {
  /** as the server takes it: "05-03-2026", "14:30"; empty until one is chosen */
  selectedValue: string;
  setSelectedValue: (value: string) => void;
  /** What an alert says of a value that can't be taken. A calendar stays open then. */
  refusal?: (value: string) => string | undefined;
};

type DayProps = Props & {
  minDate?: DayInput;
  maxDate?: DayInput;
  /** what has to be chosen before: an alert says so in place of the calendar */
  notYet?: string;
  /** how the field shows the day */
  pattern?: string;
  /** The calendar closes also over a day that was refused. */
  closesRefused?: boolean;
};

/** A day, chosen in a calendar. */
export const DayField = ({
  selectedValue,
  setSelectedValue,
  minDate,
  maxDate,
  notYet,
  pattern,
  refusal,
  closesRefused,
  ...field
}: DayProps) => {
  const {isOpen, open, close} = usePicking(notYet);
  const choose = (value: string) => {
    const reason = refusal?.(value);
    if (!reason || closesRefused) {
      close();
    }
    if (reason) {
      ShowAlert(reason);
    } else {
      setSelectedValue(value);
    }
  };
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
        onDay={day => choose(serverDay(day))}
        onClose={close}
      />
    </View>
  );
};

/** A time of the day. */
export const TimeField = ({selectedValue, setSelectedValue, refusal, ...field}: Props) => {
  const {isOpen, open, close} = usePicking();
  const choose = (value: string) => {
    const reason = refusal?.(value);
    close();
    if (reason) {
      ShowAlert(reason);
    } else {
      setSelectedValue(value);
    }
  };
  const [hour, minute] = selectedValue.split(':').map(Number);
  return (
    <View>
      <PickField {...field} icon={clockIcon} value={formatTime(selectedValue)} onPress={open} />
      <TimePopup
        visible={isOpen}
        time={selectedValue ? dayjs().hour(hour!).minute(minute!).toDate() : undefined}
        onTime={time => choose(dayjs(time).format('HH:mm'))}
        onClose={close}
      />
    </View>
  );
};
