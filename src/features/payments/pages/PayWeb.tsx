import {StyleSheet} from 'react-native';

import type {ScreenProps} from '@/navigation/params';
import {WebPage} from '@/platform/WebPage';

import {PaymentFrame} from './PaymentFrame';

/** A gateway's page: opened with a form, as a text, or by its address. */
export default function PayWeb({route}: ScreenProps<'PayWeb'>) {
  const {url = '', method, formBody = '', htmlStr} = route.params ?? {};
  return (
    <PaymentFrame>
      <WebPage
        address={url}
        title="Payment"
        {...(method ? {formBody} : {html: htmlStr})}
        style={styles.fill}
      />
    </PaymentFrame>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
