import {StyleSheet} from 'react-native';

import type {ScreenProps} from '@/navigation/params';
import {WebPage} from '@/platform/WebPage';

import {GatewayPage} from './GatewayPage';
import {PaymentFrame} from './PaymentFrame';

/** A gateway's page: opened with a form, as a text, or by its address. Or the school's receipt. */
export default function PayWeb({route}: ScreenProps<'PayWeb'>) {
  const {url = '', method, formBody = '', htmlStr, isReceipt} = route.params ?? {};
  return (
    <PaymentFrame isOver={isReceipt}>
      {isReceipt ? (
        <WebPage address={url} title="Fee Receipt" style={styles.fill} />
      ) : (
        <GatewayPage address={url} {...(method ? {formBody} : {html: htmlStr})} />
      )}
    </PaymentFrame>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
