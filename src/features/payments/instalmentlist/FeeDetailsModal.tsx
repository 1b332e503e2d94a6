import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';

import type {Id} from '@/contract/common';
import type {ListedInstallment} from '@/contract/fees';
import {sameId} from '@/lib/sameId';
import type {AppNavigation} from '@/navigation/params';
import {useAppDispatch, useAppSelector} from '@/Store/hooks';
import {useStudent} from '@/Store/people';
import {fees} from '@/Store/slices/fees';

import {FeeListSheet} from '../cards/FeeListSheet';
import {rupees} from '../cards/tones';
import {joinIds} from '../selection/feeRules';
import {componentSums} from './listRules';

type Props = {data: ListedInstallment; academicyearid: Id; toggleModal: () => void};

/** The components of one instalment; those that stay ticked can be paid at once. */
export const FeeDetailsModal = ({data, academicyearid, toggleModal}: Props) => {
  const {fee_component_array: components = [], referenceIds, school_bank_id, feetemplateid} = data;
  const navigation = useNavigation<AppNavigation>();
  const dispatch = useAppDispatch();
  const {feeData} = useAppSelector(state => state.fees);
  // The summary speaks of the current year: its sums do not belong to an earlier one.
  const isCurrent = sameId(academicyearid, useStudent().academicyearid);
  const {previous_amt = 0, total_advance_amt = 0} = isCurrent ? feeData : {};
  const [unticked, setUnticked] = useState<readonly number[]>([]);
  const ticked = components.filter((_, at) => !unticked.includes(at));
  const {subTotal, total} = componentSums(ticked, {previous_amt, total_advance_amt});

  const pay = () => {
    dispatch(fees.actions.setAmountToPay(total));
    dispatch(
      fees.actions.setSelectedFeeData({
        amount: total,
        academicyearid,
        total_advance_amt,
        selected_referenceIds: referenceIds,
        selected_componentperiodids: joinIds(ticked.map(each => each.componentperiodid)),
        school_bank_id,
        feetemplateid,
      }),
    );
    navigation.navigate('PaymentDetails');
    toggleModal();
  };

  return (
    <FeeListSheet
      isModalVisible
      toggleModal={toggleModal}
      before={[['Previous pending amount', rupees(previous_amt), 'due']]}
      rows={components.map((component, at) => ({
        title: component.componentname ?? '',
        detail: component.period_name,
        facts: [
          ['Total fee :', rupees(component.totalpayableamount)],
          ['Due fee :', rupees(component.payableamount)],
          ['Paid fee :', rupees(component.totalpaidamount)],
        ],
        isTicked: !unticked.includes(at),
        onTick: () =>
          setUnticked(
            unticked.includes(at) ? unticked.filter(each => each !== at) : [...unticked, at],
          ),
      }))}
      subTotal={rupees(subTotal)}
      sums={[
        ['Previous Pending', rupees(previous_amt)],
        ['Sub Total', rupees(subTotal)],
        ['Advance Amount', `- ${rupees(total_advance_amt)}`, 'paid'],
        ['Total Payable Amount', rupees(total), 'due'],
      ]}
      button="Select"
      isDisabled={!(total > 0)}
      onPress={pay}
    />
  );
};
