import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {TextField} from '@/components/forms/TextField';
import {ShowAlert} from '@/components/popups/ShowAlert';
import type {Amount, FeeComponent} from '@/contract/fees';

import {FeeItemCard} from '../cards/FeeItemCard';
import {rupees} from '../cards/tones';
import {amountRefusal} from './amounts';
import {FeeComponentsModal} from './FeeComponentsModal';
import {FeeDisclaimerModal} from './FeeDisclaimerModal';
import type {FeePage} from './feePages';
import {holdsBack} from './feeRules';
import {PreviousPendingModal} from './InfoModal';
import type {FeeState} from './useFeeRecord';

type Breakdown = {data: FeeComponent[]; total?: Amount};
type Props = {fee: FeeState; page: FeePage; storeFeeSelection: () => void};

/** The fees of a school where one pays any amount: what is open, and a field for the amount. */
export const CustomAmountView = ({fee, page, storeFeeSelection}: Props) => {
  const {record, customAmount, setCustomAmount} = fee;
  const [shown, setShown] = useState<Breakdown>();
  const [notice, setNotice] = useState<'old dues' | 'terms'>();
  const closeNotice = () => setNotice(undefined);

  const pay = () => {
    const refusal = amountRefusal(customAmount, record.min_amt_in_custom_fee);
    if (refusal) {
      return ShowAlert(refusal);
    }
    if (holdsBack(record.last_year_amount, record)) {
      return page.announcesOldDues
        ? ShowAlert('Please pay previous year fee first')
        : setNotice('old dues');
    }
    storeFeeSelection();
    setNotice('terms');
  };

  const sums: [name: string, amount?: Amount, parts?: FeeComponent[]][] = [
    [
      'Total pending fee as on today (including advance amount)',
      record.total_due_amt,
      record.total_fee_array ?? [],
    ],
    [
      'Total fee amount of current year (including advance amount)',
      record.total_paid_amt_as_on_date,
      record.current_fee_array ?? [],
    ],
    ['Fine Amount', record.total_fine],
    ['Advance Amount', record.advance_fee],
  ];
  return (
    <>
      {sums.map(([name, amount, parts]) => (
        <FeeItemCard
          key={name}
          title={name}
          amount={rupees(amount)}
          link="Fee Details"
          onLink={parts && (() => setShown({data: parts, total: amount}))}
        />
      ))}
      <View style={styles.pay}>
        <TextField
          label="Please enter the amount to pay "
          placeholder="Enter amount"
          keyboardType="numeric"
          value={customAmount}
          handleChange={event => setCustomAmount(event.nativeEvent.text)}
        />
        <PrimaryButton buttonTitle="Pay now" onPress={pay} buttonStyle={styles.button} />
      </View>
      {shown && (
        <FeeComponentsModal
          data={shown.data}
          total_amount={shown.total}
          onClose={() => setShown(undefined)}
        />
      )}
      <PreviousPendingModal isModalVisible={notice === 'old dues'} toggleModal={closeNotice} />
      {notice === 'terms' && (
        <FeeDisclaimerModal
          isModalVisible
          toggleModal={closeNotice}
          termcondition={record.termcondition}
        />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  pay: {gap: 12, marginTop: 6},
  button: {minHeight: 48},
});
