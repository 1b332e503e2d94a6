import {StyleSheet} from 'react-native';

import {PageOrFile} from '@/components/files/PageOrFile';
import type {ScreenProps} from '@/navigation/params';

import {GatewayPage} from './GatewayPage';
import {PaymentFrame} from './PaymentFrame';

/** A gateway's page: opened with a form, as a text, or by its address. Or the school's receipt. */
export default function PayWeb({route}: ScreenProps<'PayWeb'>) {
  const {url = '', method, formBody = '', htmlStr, record, isReceipt} = route.params ?? {};
  return isReceipt ? (
    <PaymentFrame isOver>
      <PageOrFile address={url} title="Fee Receipt" opensOutside style={styles.fill} />
    </PaymentFrame>
  ) : (
    <GatewayPage address={url} record={record} {...(method ? {formBody} : {html: htmlStr})} />
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
