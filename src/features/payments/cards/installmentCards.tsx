import type {FeeFine, FeeInstallment} from '@/contract/fees';
import {formatDay} from '@/lib/dates';

import {FeeItemCard} from './FeeItemCard';
import {rupees} from './tones';

/** A paid instalment. */
export const PaidInstallmentTile = ({data}: {data: FeeInstallment}) => (
  <FeeItemCard
    title={data.installmentname ?? ''}
    amount={rupees(data.totalpaidamount)}
    tone="paid"
    facts={[
      ['Due Date:', data.installment_intimate_date ?? '', 'paid'],
      ['Fee Status:', 'Paid', 'paid'],
    ]}
  />
);

export const FineCard = ({data}: {data: FeeFine}) => (
  <FeeItemCard
    title={data.finename || '-'}
    amount={rupees(data.finapayable)}
    tone="due"
    facts={[
      ['Due Days:', `${data.duedays ?? ''} days`],
      ['Fine to be paid:', rupees(data.finepaid)],
      ['Fine Waiver:', rupees(data.fine_waiver)],
    ]}
  />
);

/** The day until which an instalment is to be paid, for the eye. */
export const dueDay = (date: string | undefined) => formatDay(date, 'DD MMM, YYYY', date ?? '');
