import type {PaytmAnswer} from '@/contract/payments';
import {appConfig} from '@/settings';

import type {PaytmOrder} from './paymentSdks';

/**
 * The SDKs exist on phones only. Developers get a page of the demo school in their place, which hands
 * back what the SDK would.
 */
const openDemoSdk = (sdk: string, order: object) => {
  if (process.env.EXPO_PUBLIC_DEV_ENTRY !== '1') {
    return Promise.reject({
      code: 'phone only',
      description: 'This way to pay needs the app on a phone.',
      message: 'This way to pay needs the app on a phone.',
    });
  }
  const frame = document.createElement('iframe');
  const query = new URLSearchParams({order: JSON.stringify(order)});
  frame.src = `${appConfig.api.host}/gateway/${sdk}/kit?${query.toString()}`;
  frame.title = 'Payment SDK';
  frame.style.cssText =
    'position:fixed;inset:0;width:100%;height:100%;border:0;z-index:9999;background:#fff';
  document.body.append(frame);
  return new Promise<unknown>((resolve, reject) => {
    const take = ({source, data}: MessageEvent<{result?: unknown; refusal?: unknown}>) => {
      if (source === frame.contentWindow) {
        window.removeEventListener('message', take);
        frame.remove();
        return data.result ? resolve(data.result) : reject(data.refusal);
      }
    };
    window.addEventListener('message', take);
  });
};

export const openRazorpay = (options: object) => openDemoSdk('razorpay', options);

export const openPaytm = async (order: PaytmOrder) =>
  (await openDemoSdk('paytm', order)) as PaytmAnswer;
