import type {DashboardData} from '@/contract/home';
import type {BillingDetails, FeeInitReply, MerchantConfig} from '@/contract/payments';
import type {ParamList} from '@/navigation/params';
import type {Context} from '@/services/http/createClient';
import type {UnsettledPayment} from '@/Store/unsettledPayments';

/** One payment on its way to a gateway. */
export type Payment = {
  order: FeeInitReply;
  payer: BillingDetails;
  student: Partial<DashboardData>;
  config: MerchantConfig;
  /** in whose name it was started */
  session: Context;
};

/** The screen that takes the billing form's place. */
export type NextPage = {
  [
    Name in
      | 'PayWeb'
      | 'razorWeb'
      | 'cashFreeWeb'
      | 'RazorPayReceiptView'
      | 'PaytmReceipt'
      | 'Feeinstallmentwise'
  ]: {
    route: Name;
    params: ParamList[Name];
  };
}[
  | 'PayWeb'
  | 'razorWeb'
  | 'cashFreeWeb'
  | 'RazorPayReceiptView'
  | 'PaytmReceipt'
  | 'Feeinstallmentwise'];

/** A gateway's own SDK: it covers the app until it knows how the payment ended. */
export type Sdk = {open: () => Promise<NextPage | undefined>};

/** Prepares a payment for its gateway: a page to open, an SDK, or nothing when the payer was told why not. */
export type Adapter = (payment: Payment) => Promise<NextPage | Sdk | undefined>;

/** A merchant field as text; an absent one is empty. */
export const fieldsOf =
  ({config}: Payment) =>
  (name: string) =>
    textOf(config[name]);

export const textOf = (value: unknown) =>
  value === undefined || value === null ? '' : String(value);

/** What the phone keeps of a payment until its end is known. */
export const recordOf = ({order, student, session}: Payment): UnsettledPayment => ({
  domain: session.domain,
  studentid: student.studentid ?? '',
  ORDER_ID: textOf(order.ORDER_ID),
  amount: order.TXN_AMOUNT,
  since: Date.now(),
});

/** A gateway's test address, or the one where money moves. */
export const addressOf = ({config}: Payment) =>
  textOf(config.mode === 'TEST' ? config.test_post_url : config.live_post_url);
