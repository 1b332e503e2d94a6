import type {ScreenProps} from '@/navigation/params';

import {GatewayPage} from './GatewayPage';

/** Cashfree's page. */
export default function CashFreeWeb({route}: ScreenProps<'cashFreeWeb'>) {
  const {url = '', record} = route.params ?? {};
  return (
    <GatewayPage address={url} record={record} notice="Don`t go back until process completes " />
  );
}
