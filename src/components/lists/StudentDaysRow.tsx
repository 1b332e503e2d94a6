/*
 * Hands a student's photo, name and class to a `PersonRow`, with a violet chip for the text worked
 * out from two dates.
 */
import {getNoOfDaysTwoDates} from '@/lib/dates';
import {StatusPalette} from '@/styling/statusColours';

import {PersonRow} from './PersonRow';
import {StatusChip} from './StatusChip';

type Props = {
  /**
   * An empty name or class is replaced just like a missing one; the dates are passed on as they
   * come, the end before the start.
   */
  item: {
    studentprofileimagepath?: string;
    studentname?: string;
    classname?: string;
    fromdate?: string;
    todate?: string;
  };
};

const violet = {
  color: StatusPalette.dark_volite,
  borderColor: StatusPalette.dark_volite,
  backgroundColor: StatusPalette.bg_volite,
};

/** A student with the length of a period. */
export const StudentDaysRow = ({item}: Props) => (
  <PersonRow
    image_url={item.studentprofileimagepath}
    name={item.studentname || 'Name: NA'}
    lines={[item.classname || 'Class: NA']}
    status={<StatusChip text={getNoOfDaysTwoDates(item.todate, item.fromdate)} colours={violet} />}
  />
);
