import {nonZeroText, type Id} from './common';
import type {Amount} from './fees';
import {amount, anything, id, record, reply, text, type Kind, type Of} from './kinds';

/** The payer, as typed. */
export type BillingDetails = {
  name: string;
  email: string;
  mobile: string;
  address: string;
  pincode: string;
  city: string;
};

/** Starts the payment of chosen instalments; what is absent is left out. */
export type InstalmentPayment = {
  classid?: Id;
  sectionid?: Id;
  studentprofileid?: Id;
  studentid?: Id;
  academicyearid?: Id;
  referenceIds: string;
  componentperiodids: string;
  totalamount?: Amount;
  advance_amount?: Amount;
  pending_imprest_amt?: Amount;
  misc_fee_type_id?: Id;
  ismobile: 1;
  school_bank_id: Id;
  feetemplateid: Id;
  mobileno: string;
  emailid: string;
  device_type: string;
  /** the chosen gateway, where the school offers several */
  marchant_id?: Id;
};

/** Starts the payment of a freely chosen amount. */
export type CustomPayment = {
  feedata: {
    __studentprofile_id__?: Id;
    paid_amt?: string;
    address: string;
    mobileno: string;
    emailid: string;
    __student_id__?: Id;
    advance_amount?: Amount;
  };
  isIOSNewCall: 1;
  is_custom_fee: 1;
  device_type: string;
};

/** Whatever is wrong; where nothing is, PHP writes [], an empty text in a list, or "0". */
const problem: Kind<unknown> = value =>
  ['[]', '{}', '[""]', '"0"'].includes(JSON.stringify(value)) ? undefined : anything(value);

/** A payment that the school has started. */
export const feeInit = record({
  /** ends the attempt */
  msg: nonZeroText,
  error_msg: problem,
  /** the JSON text of a `MerchantConfig`: one gateway takes it as it came */
  marchantdetails: text,
  ORDER_ID: id,
  TXN_AMOUNT: amount,
  CUST_ID: id,
  transactionno: id,
  /** the JSON text of Paytm's token */
  paytm_token: text,
});
export interface FeeInitReply extends Of<typeof feeInit> {}
export const paymentReply = reply(feeInit);
export interface PaymentReply extends Of<typeof paymentReply> {}

/**
 * The school's account with a gateway: `marchantcompany` names the gateway, the other fields are that
 * gateway's own. They hold keys: nothing of this is stored, logged or shown.
 */
export type MerchantConfig = Record<string, unknown>;

/** What Paytm's SDK knows about a payment. */
export type PaytmResult = {
  RESPCODE?: string;
  STATUS?: string;
  RESPMSG?: string;
  ORDERID?: Id;
  TXNAMOUNT?: Amount;
  TXNDATE?: string;
};

/** On iPhones a text can hold it, or tell why there is none; `statusReason` is "success", "failed", "pending" or "cancel". */
export type PaytmAnswer = PaytmResult & {response?: string; statusReason?: string};

/** A gateway's page: a form post, a complete HTML page, or a plain address. */
export type GatewayPageParams = {
  url?: string;
  method?: 'POST';
  formBody?: string;
  htmlStr?: string;
  /** the address is that of a receipt: the payment is over */
  isReceipt?: boolean;
};

/** A payment that one of the SDKs has carried out, on its way to the school. */
export type SdkPayment = {
  ORDER_ID?: Id;
  /** the session that started it: the school hears of it in no other name */
  session?: {domain: string; token?: string | null};
  /** Razorpay's answer */
  responseData?: unknown;
  /** Paytm's answer, with what the receipt names */
  payment_verify?: '1';
  RESPCODE?: string;
  TXNAMOUNT?: Amount;
  DATA?: PaytmResult;
  name?: string;
  email?: string;
  mobile?: string;
};

/** What the school makes of a reported payment; `redirect_path` is the path of the receipt's page. */
export const feeUpdateReply = reply(record({status: text, redirect_path: text}));
export interface FeeUpdateReply extends Of<typeof feeUpdateReply> {}
