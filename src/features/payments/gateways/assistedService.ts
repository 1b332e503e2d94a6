import {anything, record, reply, text, type AnyKind} from '@/contract/kinds';
import {apiClient} from '@/services/http/apiClient';
import type {EndpointKey} from '@/services/http/resolveRoute';
import {resolveRoute} from '@/services/http/resolveRoute';

/*
 * Values that the school's server computes for a gateway. Their records carry the school's keys:
 * nothing of them may reach a log.
 */

type Fields = Record<string, string | number | undefined>;

/** Sends only the named fields, in this order. */
const asked =
  <K extends AnyKind>(key: EndpointKey, data: K, names: string) =>
  async (record: Fields) =>
    apiClient.get(
      resolveRoute(key),
      reply(data),
      Object.fromEntries(names.split(' ').map(name => [name, record[name] ?? ''])),
    );

/** Encrypts a text with one of the school's keys. */
export const EncryptPayStart = async (body: {input: string; key: string}) =>
  apiClient.post(resolveRoute('iciciPay.getAESEncrypt'), reply(record({value: text})), body);

export const SabPaisaInitiate = asked(
  'fees.getSubPaisaRedirectedUrl',
  record({url: text}),
  'marchantjson transactionno name enrollmentno mobileno emailid billingaddress totalamount',
);

export const CitrusInitiate = asked(
  'fees.getCitrusSecuritySignature',
  record({securitySignature: text}),
  'secret_key data',
);

export const worldLineInitiate = asked(
  'fees.worldLineMerchantReq',
  record({merchantRequest: text}),
  'mid encKey hdnOrderID trnAmt currency meTransReqType trnRemarks recDay recPeriod noOfRec resUrl request_url addField1 addField2 addField3 addField4 addField5 addField6 addField7 addField8',
);

export const federalHashData = asked(
  'fees.getFederalHashData',
  record({hash_value: text}),
  'user_code hash_code pass_code charge_code live_post_url test_post_url mode transactionno amount',
);

/** Orders through the school; the app creates them at the gateway itself. */
export const razorPayOrder = asked(
  'razorPayOrder.getOrderId',
  anything,
  'amount currency input referenceno secret key',
);
