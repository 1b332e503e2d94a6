import {Platform} from 'react-native';

import type {PaytmAnswer} from '@/contract/payments';

/** Why an SDK ended without a payment. */
export type SdkRefusal = {code?: string | number; description?: string; message?: string};

export type PaytmOrder = {
  orderId: string;
  merchant: string;
  token: string;
  amount: string;
  /** the page at which the payment ends */
  callback: string;
};

/*
 * The gateways' own checkouts. They cover the app until the payment has ended, and reject when it did
 * not take place. Each SDK is loaded when it is first needed.
 */

export const openRazorpay = async (options: object): Promise<unknown> => {
  const {default: checkout} = await import('react-native-razorpay');
  return checkout.open(options);
};

export const openPaytm = async (order: PaytmOrder): Promise<PaytmAnswer> => {
  const {orderId, merchant, token, amount, callback} = order;
  const {default: sdk} = await import('paytm_allinone_react-native');
  // On iPhones Paytm's app comes back only through a scheme that names one merchant, and this app serves many.
  const staysHere = Platform.OS === 'ios';
  // Real payments only.
  const result: unknown = await sdk.startTransaction(
    ...([orderId, merchant, token, amount, callback] as const),
    false,
    staysHere,
    callback,
  );
  return result as PaytmAnswer;
};
