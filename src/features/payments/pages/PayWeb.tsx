import type {ScreenProps} from '@/navigation/params';

import {GatewayPage} from './GatewayPage';
import {PaymentFrame} from './PaymentFrame';

/** A gateway's page: opened with a form, as a text, or by its address. */
export default function PayWeb({route}: ScreenProps<'PayWeb'>) {
  const {url = '', method, formBody = '', htmlStr} = route.params ?? {};
  return (
    <PaymentFrame>
      <GatewayPage address={url} {...(method ? {formBody} : {html: htmlStr})} />
    </PaymentFrame>
  );
}
