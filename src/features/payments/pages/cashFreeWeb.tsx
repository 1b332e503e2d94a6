import type {ScreenProps} from '@/navigation/params';

import {GatewayPage} from './GatewayPage';
import {PaymentFrame} from './PaymentFrame';

/** Cashfree's page. */
export default function CashFreeWeb({route}: ScreenProps<'cashFreeWeb'>) {
  return (
    <PaymentFrame notice="Don`t go back until process completes ">
      <GatewayPage address={route.params?.url ?? ''} />
    </PaymentFrame>
  );
}
