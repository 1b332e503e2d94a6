import {useRef, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {BusyView} from '@/components/states/BusyView';
import {useLoad} from '@/components/states/useLoad';
import type {KitPayment} from '@/contract/payments';
import {LiveText} from '@/components/text/LiveText';
import {texts} from '@/styling/texts';

import {PaymentFrame} from '../pages/PaymentFrame';
import {reportPayment, unconfirmed} from './reportPayment';

type Props = {
  payment: KitPayment;
  /** draws the receipt; its page has no address when the school named none */
  children: (receipt: string | undefined) => ReactNode;
};

/** Reports a kit's payment to the school as soon as it opens, and shows what came of it. */
export const PaymentResult = ({payment, children}: Props) => {
  // A change of child asks for the outcome anew: the payment is reported once.
  const report = useRef<ReturnType<typeof reportPayment>>(undefined);
  const {data, busy, reload} = useLoad(() => (report.current ??= reportPayment(payment)));
  const reportAgain = () => {
    report.current = undefined;
    void reload();
  };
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
        <View style={styles.middle}>
          <LiveText style={[texts.body, styles.text]}>{unconfirmed(payment)}</LiveText>
          <PrimaryButton buttonTitle="Try Again" onPress={reportAgain} />
        </View>
      )}
    </PaymentFrame>
  );
};

const styles = StyleSheet.create({
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 28},
  text: {textAlign: 'center'},
});
