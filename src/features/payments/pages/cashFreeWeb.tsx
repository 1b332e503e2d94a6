import {StyleSheet} from 'react-native';

import type {ScreenProps} from '@/navigation/params';
import {WebPage} from '@/platform/WebPage';

import {PaymentFrame} from './PaymentFrame';

/** Cashfree's page. */
export default function CashFreeWeb({route}: ScreenProps<'cashFreeWeb'>) {
  return (
    <PaymentFrame notice="Don`t go back until process completes ">
      <WebPage address={route.params?.url ?? ''} title="Payment" style={styles.fill} />
    </PaymentFrame>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
