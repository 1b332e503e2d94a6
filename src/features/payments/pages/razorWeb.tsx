import {StyleSheet} from 'react-native';

import type {ScreenProps} from '@/navigation/params';
import {WebPage} from '@/platform/WebPage';

import {PaymentFrame} from './PaymentFrame';

/** Razorpay's checkout, which arrives as a complete page. */
export default function RazorWeb({route}: ScreenProps<'razorWeb'>) {
  const {htmlStr = '', url = ''} = route.params ?? {};
  return (
    <PaymentFrame>
      <WebPage address={url} html={htmlStr} title="Payment" style={styles.fill} />
    </PaymentFrame>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
