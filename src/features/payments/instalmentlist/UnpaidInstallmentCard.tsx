import {useState} from 'react';

import type {Id} from '@/contract/common';
import type {ListedInstallment} from '@/contract/fees';

import {FeeItemCard} from '../cards/FeeItemCard';
import {dueDay} from '../cards/installmentCards';
import {rupees} from '../cards/tones';
import {FeeDetailsModal} from './FeeDetailsModal';

type Props = {data: ListedInstallment; academicyearid: Id; handleSelect: () => void};

/** An unpaid instalment of the list: to tick, or to pay in parts. */
export const UnpaidInstallmentCard = ({data, academicyearid, handleSelect}: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <FeeItemCard
        title={data.installmentname || '-'}
        amount={rupees(data.payableamount)}
        tone="due"
        facts={[
          ['Due Date:', dueDay(data.installment_intimate_date), 'due'],
          ['Fee Status:', data.status ?? '', 'due'],
        ]}
        isTicked={data.isSelected}
        onTick={handleSelect}
        link="Fee Details"
        onLink={() => setIsOpen(true)}
      />
      {isOpen && (
        <FeeDetailsModal
          data={data}
          academicyearid={academicyearid}
          toggleModal={() => setIsOpen(false)}
        />
      )}
    </>
  );
};
