import dayjs from 'dayjs';

import {Colors, FontFamily} from '@/styling/variables';

export const openTimeDialog = undefined;

export const TimeWheel = ({time, onChange}: {time: Date; onChange: (time: Date) => void}) => (
  <input
    type="time"
    aria-label="Time"
    value={dayjs(time).format('HH:mm')}
    onChange={({target}) => {
      const [hour, minute] = target.value.split(':').map(Number);
      if (hour !== undefined && minute !== undefined) {
        onChange(dayjs(time).hour(hour).minute(minute).toDate());
      }
    }}
    style={{
      alignSelf: 'center',
      margin: '3px 0 20px',
      padding: '10px 16px',
      border: `1px solid ${Colors.primary}80`,
      borderRadius: 10,
      backgroundColor: Colors.tint,
      color: Colors.text,
      fontFamily: FontFamily.pfBold,
      fontSize: 30,
    }}
  />
);
