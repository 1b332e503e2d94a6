import dayjs from 'dayjs';
import {useState} from 'react';

import {DatePopup} from './DatePopup';
import type {DayInput} from './MonthCalendar';

/** A calendar that is open as soon as it renders and hands back the day as text. */
export const CalendarPickerView = ({
  format = 'DD-MM-YYYY',
  date,
  selectedDate,
  onClose,
}: {
  format?: string;
  /** the day that is marked, in the month that shows first */
  date?: DayInput;
  selectedDate: (text: string) => void;
  /** Closed without a day. An owner that renders it while a flag is set clears the flag here, or it can't open again. */
  onClose?: () => void;
}) => {
  const [isOpen, setIsOpen] = useState(true);
  const dismiss = () => {
    setIsOpen(false);
    onClose?.();
  };
  return (
    <DatePopup
      visible={isOpen}
      date={date}
      onClose={dismiss}
      onDay={day => {
        selectedDate(dayjs(day).format(format));
        setIsOpen(false);
      }}
    />
  );
};
