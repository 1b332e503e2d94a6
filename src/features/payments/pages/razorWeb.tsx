import type {ScreenProps} from '@/navigation/params';

import {GatewayPage} from './GatewayPage';
import {PaymentFrame} from './PaymentFrame';

/** Razorpay's checkout, which arrives as a complete page. */
export default function RazorWeb({route}: ScreenProps<'razorWeb'>) {
  const {htmlStr = '', url = ''} = route.params ?? {};
  return (
    <PaymentFrame>
      <GatewayPage address={url} html={htmlStr} />
    </PaymentFrame>
  );
}
