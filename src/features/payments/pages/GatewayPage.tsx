import {useEffect, useRef} from 'react';
import {StyleSheet} from 'react-native';

import {LiveText} from '@/components/text/LiveText';
import {useIsInFront} from '@/components/states/useIsInFront';
import {returnTo} from '@/navigation/container';
import {showDialog} from '@/platform/alert';
import {useBackButton} from '@/platform/backButton';
import {WebPage, type WebPageProps} from '@/platform/WebPage';
import {forgetPayment, keepPayment, type UnsettledPayment} from '@/Store/unsettledPayments';
import {texts} from '@/styling/texts';

import {checkFirst} from '../results/paymentsInDoubt';
import {PaymentFrame} from './PaymentFrame';

type Props = Pick<WebPageProps, 'address' | 'formBody' | 'html'> & {
  notice?: string;
  record?: UnsettledPayment;
};

/**
 * A gateway's page. The payment stays on record until the payer leaves, because the phone may end the app
 * while the bank's own app is open. A page that failed to load is not opened again: money may have moved.
 */
export const GatewayPage = ({notice, record, ...page}: Props) => {
  useEffect(() => {
    if (record) {
      void keepPayment(record);
    }
  }, [record]);
  const leave = () => {
    if (record) {
      void forgetPayment(record);
    }
    returnTo('Dashboard');
  };

  // A second press may come before the question stands.
  const isAsking = useRef(false);
  const answer = (step?: () => void) => () => {
    isAsking.current = false;
    step?.();
  };
  const askToLeave = () => {
    if (!isAsking.current) {
      isAsking.current = true;
      showDialog({
        // The app can't tell whether it has ended: a receipt may stand there.
        title: 'Leave this page?',
        message: `A payment that is under way may still go through. ${checkFirst}`,
        buttons: [
          {text: 'Stay', style: 'cancel', onPress: answer(), isAwaited: true},
          {text: 'Leave', onPress: answer(leave), isAwaited: true},
        ],
      });
    }
    return true;
  };
  useBackButton(askToLeave, useIsInFront());

  return (
    <PaymentFrame notice={notice} onBack={askToLeave}>
      <WebPage
        {...page}
        title="Payment"
        opensApps
        failure={
          <LiveText style={[texts.body, styles.text]}>
            This page could not be loaded. Please check the payment status before you pay again.
          </LiveText>
        }
        style={styles.fill}
      />
    </PaymentFrame>
  );
};

const styles = StyleSheet.create({fill: {flex: 1}, text: {textAlign: 'center'}});
