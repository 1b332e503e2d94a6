import {StatusChip} from '@/components/lists/StatusChip';
import {Colors} from '@/styling/variables';

import {statusColour} from './staffDays';

type Props = {status?: string; text?: string};

/** How an employee spent a day, on the colour of its status. */
export const DayStatus = ({status, text = status}: Props) => {
  const ground = statusColour(status);
  return (
    <StatusChip
      text={text || 'NA'}
      colours={{
        color: ground ? Colors.text : Colors.white,
        backgroundColor: ground ?? Colors.text,
      }}
    />
  );
};
