import {StatusChip} from '@/components/lists/StatusChip';
import type {HomeworkRecord} from '@/contract/coursework';
import {chipColours} from '@/styling/statusColours';

import {isSubmitted} from './homeworkFacts';

/** Whether a homework that wants an answer has got one. */
export const HomeworkStatusChip = ({homework}: {homework: HomeworkRecord}) =>
  isSubmitted(homework) ? (
    <StatusChip text="SUBMITTED" colours={chipColours.good} />
  ) : (
    <StatusChip text="PENDING" colours={chipColours.bad} />
  );
