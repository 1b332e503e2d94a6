import dayjs from 'dayjs';
import {useState} from 'react';

import {DatePopup} from './DatePopup';

/** A calendar that is open as soon as it is drawn and hands back the day as text. */
export const CalendarPickerView = ({
  format = 'DD-MM-YYYY',
  selectedDate,
  onClose,
}: {
  format?: string;
  selectedDate: (text: string) => void;
  /** Closed without a day. An owner that draws it while a flag is set clears the flag here, or it can't open again. */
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
      onClose={dismiss}
      onDay={day => {
        selectedDate(dayjs(day).format(format));
        setIsOpen(false);
      }}
    />
  );
};
