import {useEffect, type ReactNode} from 'react';
import {ScrollView, StyleSheet} from 'react-native';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {BusyView} from '@/components/states/BusyView';
import {useLoad} from '@/components/states/useLoad';
import {LiveText} from '@/components/text/LiveText';
import type {SdkPayment} from '@/contract/payments';
import {sessionContext} from '@/services/http/apiClient';
import {useAppSelector} from '@/Store/hooks';
import {noteTold} from '@/Store/unsettledPayments';
import {texts} from '@/styling/texts';

import {PaymentFrame} from '../pages/PaymentFrame';
import {reportPayment, unconfirmed} from './reportPayment';

type Props = {
  payment: SdkPayment;
  /** renders the receipt; its page has no address when the school named none */
  children: (receipt: string | undefined) => ReactNode;
};

/** Reports an SDK's payment to the school as soon as it opens, and shows what came of it. */
export const PaymentResult = ({payment, children}: Props) => {
  const {ORDER_ID = '', session: {domain} = sessionContext()} = payment;
  // Another report may reach the school after this page's own has failed.
  const isConfirmed = useAppSelector(state =>
    state.fees.confirmedOrders.includes(String(ORDER_ID)),
  );
  const {data, busy, reload} = useLoad(() => reportPayment(payment), [isConfirmed]);
  const isInDoubt = !busy && !data;
  useEffect(() => {
    if (isInDoubt) {
      void noteTold({domain, ORDER_ID});
    }
  }, [isInDoubt, domain, ORDER_ID]);
  if (busy) {
    return (
      <PaymentFrame>
        <BusyView title="Progressing.., please wait. Don't refresh or press back button" />
      </PaymentFrame>
    );
  }
  return (
    <PaymentFrame isOver>
      {data ? (
        children(data.receipt)
      ) : (
        <ScrollView contentContainerStyle={styles.middle}>
          <LiveText style={[texts.body, styles.text]}>{unconfirmed(payment)}</LiveText>
          <PrimaryButton buttonTitle="Try Again" onPress={() => void reload()} />
        </ScrollView>
      )}
    </PaymentFrame>
  );
};

const styles = StyleSheet.create({
  middle: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 28},
  text: {textAlign: 'center'},
});
