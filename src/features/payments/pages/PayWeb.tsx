import {StyleSheet} from 'react-native';

import {PageOrFile} from '@/components/files/PageOrFile';
import type {ScreenProps} from '@/navigation/params';

import {GatewayPage} from './GatewayPage';
import {PaymentFrame} from './PaymentFrame';

/** A gateway's page: opened with a form, as a text, or by its address. Or the school's receipt. */
export default function PayWeb({route}: ScreenProps<'PayWeb'>) {
  const {url = '', method, formBody = '', htmlStr, isReceipt} = route.params ?? {};
  return (
    <PaymentFrame isOver={isReceipt}>
      {isReceipt ? (
        <PageOrFile address={url} title="Fee Receipt" style={styles.fill} />
      ) : (
        <GatewayPage address={url} {...(method ? {formBody} : {html: htmlStr})} />
      )}
    </PaymentFrame>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
