import {untyped} from '@/contract/untyped';
import type {ApiReply} from '@/contract/common';
import type {EndpointKey} from '@/services/http/resolveRoute';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/*
 * Values that the school's server computes for a gateway. Their records carry the school's keys:
 * nothing of them may reach a log.
 */

type Fields = Record<string, string | number | undefined>;

/** Sends only the named fields, in this order. */
const asked =
  <Data>(key: EndpointKey, names: string) =>
  async (record: Fields) =>
    apiClient.get(
      resolveRoute(key),
      untyped<ApiReply<Data>>(),
      Object.fromEntries(names.split(' ').map(name => [name, record[name] ?? ''])),
    );

/** Encrypts a text with one of the school's keys. */
export const EncryptPayStart = async (body: {input: string; key: string}) =>
  apiClient.post(
    resolveRoute('iciciPay.getAESEncrypt'),
    untyped<ApiReply<{value?: string}>>(),
    body,
  );

export const SabPaisaInitiate = asked<{url?: string}>(
  'fees.getSubPaisaRedirectedUrl',
  'marchantjson transactionno name enrollmentno mobileno emailid billingaddress totalamount',
);

export const CitrusInitiate = asked<{securitySignature?: string}>(
  'fees.getCitrusSecuritySignature',
  'secret_key data',
);

export const worldLineInitiate = asked<{merchantRequest?: string}>(
  'fees.worldLineMerchantReq',
  'mid encKey hdnOrderID trnAmt currency meTransReqType trnRemarks recDay recPeriod noOfRec resUrl request_url addField1 addField2 addField3 addField4 addField5 addField6 addField7 addField8',
);

export const federalHashData = asked<{hash_value?: string}>(
  'fees.getFederalHashData',
  'user_code hash_code pass_code charge_code live_post_url test_post_url mode transactionno amount',
);

/** Orders through the school; the app creates them at the gateway itself. */
export const razorPayOrder = asked<unknown>(
  'razorPayOrder.getOrderId',
  'amount currency input referenceno secret key',
);
