import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {BusyView} from '@/components/states/BusyView';
import {useLoad} from '@/components/states/useLoad';
import type {KitPayment} from '@/contract/payments';
import {getDomain} from '@/services/http/apiClient';
import {joined} from '@/services/http/createClient';
import {useAppSelector} from '@/Store/hooks';
import {LiveText} from '@/components/text/LiveText';
import {texts} from '@/styling/texts';

import {PaymentFrame} from '../pages/PaymentFrame';
import {reportPayment} from './reportPayment';

type Props = {
  payment: KitPayment;
  /** draws the receipt; its page has no address when the school named none */
  children: (receipt: string | undefined) => ReactNode;
};

/** Reports a kit's payment to the school as soon as it opens, and shows what came of it. */
export const PaymentResult = ({payment, children}: Props) => {
  const domain = useAppSelector(getDomain);
  const {data, busy, reload} = useLoad(() => reportPayment(payment));
  if (busy) {
    return (
      <PaymentFrame>
        <BusyView title="Progressing.., please wait. Don't refresh or press back button" />
      </PaymentFrame>
    );
  }
  return (
    <PaymentFrame>
      {data ? (
        children(data.path ? joined(domain, data.path) : undefined)
      ) : (
        <View style={styles.middle}>
          <LiveText style={[texts.body, styles.text]}>
            {`Some error occured at the payment gateway end. Please check the payment status after some time. Your Order Reference No. ${payment.ORDER_ID ?? ''}`}
          </LiveText>
          <PrimaryButton buttonTitle="Try Again" onPress={() => void reload()} />
        </View>
      )}
    </PaymentFrame>
  );
};

const styles = StyleSheet.create({
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 28},
  text: {textAlign: 'center'},
});
