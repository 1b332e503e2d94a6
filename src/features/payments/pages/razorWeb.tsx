import type {ScreenProps} from '@/navigation/params';

import {GatewayPage} from './GatewayPage';

/** Razorpay's checkout, which arrives as a complete page. */
export default function RazorWeb({route}: ScreenProps<'razorWeb'>) {
  const {htmlStr = '', url = '', record} = route.params ?? {};
  return <GatewayPage address={url} html={htmlStr} record={record} />;
}
