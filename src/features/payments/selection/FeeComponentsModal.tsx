import type {Amount, FeeComponent} from '@/contract/fees';

import {FeeListSheet} from '../cards/FeeListSheet';
import {rupees} from '../cards/tones';

type Props = {data: FeeComponent[]; total_amount?: Amount; onClose: () => void};

/** What a sum is made of, to read. */
export const FeeComponentsModal = ({data, total_amount, onClose}: Props) => (
  <FeeListSheet
    isModalVisible
    rows={data.map(({componentname = '', periodname, payableamount}) => ({
      title: componentname,
      detail: periodname,
      facts: [['Amount :', rupees(payableamount)]],
    }))}
    sums={[['Total', rupees(total_amount), 'due']]}
    button="Close"
    onPress={onClose}
  />
);
