import {joined, nonZeroText, type Id} from './common';
import {
  amount,
  id,
  json,
  list,
  map,
  record,
  reply,
  text,
  truthy,
  yes,
  type Kind,
  type Of,
} from './kinds';

/** Rupees, as a JSON number or as the text of a decimal number. */
export type Amount = Of<typeof amount>;

/** A part of a total: `null` adds nothing to it, while one that is absent leaves no total at all. */
const part: Kind<Amount> = value => (value === null ? 0 : amount(value));

/** The fee summary of the current school year. */
export const feeDashboard = record({
  /** the whole fee of the year, and what of it was paid */
  total_amt: amount,
  total_paid_amt: amount,
  total_payable_amt: amount,
  total_due_amt: amount,
  total_latefee_amt: amount,
  total_advance_amt: amount,
  hide_advance_fee: truthy,
  /** dues left from earlier years, and the names of those years */
  previous_amt: amount,
  previous_academic_year_names: joined(text),
});
export interface FeeDashboard extends Of<typeof feeDashboard> {}
export const feeDashboardReply = reply(feeDashboard);

/** One part of an instalment or of a breakdown: "Tuition Fee". */
export const feeComponent = record({
  componentname: text,
  periodname: text,
  payableamount: amount,
  totalpayableamount: amount,
  totalpaidamount: amount,
  componentperiodid: id,
  /** ticked by the payer */
  isSelected: yes,
});
export interface FeeComponent extends Of<typeof feeComponent> {}

/** `installment_to_date` and `installment_intimate_date` are "DD-MM-YYYY". */
export const feeInstallment = record({
  /** its last day */
  installment_to_date: text,
  /** the notice date */
  installment_intimate_date: text,
  installmentname: text,
  /** what is now to be paid */
  paidamount: amount,
  /** what was paid */
  totalpaidamount: amount,
  /** ids joined by "," */
  referenceIds: joined(text),
  componentperiodids: joined(text),
  school_bank_id: id,
  feetemplateid: id,
  feecycle: list(feeComponent),
  Late_Fee: record({finename: text, finapayable: amount}),
});
export interface FeeInstallment extends Of<typeof feeInstallment> {}

export const feeFine = record({
  finename: text,
  /** days overdue */
  duedays: amount,
  finapayable: amount,
  finepaid: amount,
  fine_waiver: amount,
});
export interface FeeFine extends Of<typeof feeFine> {}

/** A way to pay that the school offers; `id` goes back with the payment. */
export const paymentGatewayOption = record({name: text}, {id});
export interface PaymentGatewayOption extends Of<typeof paymentGatewayOption> {}

/** Instalments by name; the order of the keys is their order. */
export const installments = map(feeInstallment);
export type Installments = Of<typeof installments>;

/** What a student owes for one school year, and how the school lets the payer choose. */
export const feeInstallmentwiseData = record({
  /** a year without a record says why */
  error_msg: nonZeroText,
  /** 0, 1 and 4 by instalment (4 with fixed components), 2 by fee template, 3 any amount */
  student_online_fee_mode: id,
  installment_data: installments,
  paid_installment_data: installments,
  /** by template: its key ends in "__XX__" and the template's name */
  template_installment_data: map(installments),
  paid_template_installment_data: map(installments),
  component_selection: truthy,
  installment_seq_ignore: truthy,
  fee_detail_hide_in_online: truthy,
  fee_component_wise_detail_hide: truthy,
  /** "normal_fine": every fine is paid with any payment */
  normal_fine: text,
  finearray: list(feeFine),
  total_fine: amount,
  /** due for the student's wallet */
  pending_imprest_amt: amount,
  /** 0 and an empty text stand for none */
  imprest_fee_name: id,
  total_misc_due_amt: part,
  misc_fee_name: text,
  misc_fee_type_id: id,
  total_advance_amt: part,
  advance_fee: amount,
  /** the two sums of the free amount and what they are made of */
  total_due_amt: amount,
  total_fee_array: list(feeComponent),
  total_paid_amt_as_on_date: amount,
  current_fee_array: list(feeComponent),
  min_amt_in_custom_fee: amount,
  last_year_amount: amount,
  previous_amt: amount,
  previous_academic_year_names: joined(text),
  ignore_previous_year_fee: truthy,
  disable_previous_year_fee_in_online: truthy,
  is_marchant_selection: truthy,
  marchant_details: record({
    Student_Fee_Mobile_Android: list(paymentGatewayOption),
    Student_Fee_Mobile_IOS: list(paymentGatewayOption),
  }),
  /** the payment terms, as HTML */
  termcondition: text,
});
export interface FeeInstallmentwiseData extends Of<typeof feeInstallmentwiseData> {}

export type FeeInstallmentwiseRequest = {
  academicyearid: Id;
  studentid: Id;
  studentprofileid: Id;
  is_mobile_app?: 1;
};
export const feeInstallmentwiseReply = reply(feeInstallmentwiseData);
export interface FeeInstallmentwiseReply extends Of<typeof feeInstallmentwiseReply> {}

/** What the payer chose, on its way from a selection screen to the payment. */
export type FeeSelection = Pick<
  FeeInstallmentwiseData,
  | 'previous_amt'
  | 'misc_fee_type_id'
  | 'pending_imprest_amt'
  | 'total_advance_amt'
  | 'disable_previous_year_fee_in_online'
> &
  Pick<FeeInstallment, 'school_bank_id' | 'feetemplateid'> & {
    amount?: Amount;
    academicyearid?: Id;
    selected_referenceIds?: string;
    selected_componentperiodids?: string;
    /** as typed */
    custom_amount?: string;
    fee_type?: FeeInstallmentwiseData['student_online_fee_mode'];
    selectedPaymentGatewayId?: Id;
    isMultiGateway?: boolean;
    /** what was open when it was chosen, and what its record was asked for with: somebody else may pay meanwhile */
    openDues?: string;
    asks?: Pick<FeeInstallmentwiseRequest, 'is_mobile_app'>;
  };

/** `receiptdownloadlink` is the address of the receipt's document. */
export const feeReceiptRecord = record({
  receiptno: id,
  paymentMode: text,
  depositedate: text,
  paid_amount: amount,
  receiptdownloadlink: text,
});
export interface FeeReceiptRecord extends Of<typeof feeReceiptRecord> {}
export const feeReceiptsReply = reply(list(feeReceiptRecord));

/** A component of the older instalment list. */
const {periodname, ...sharedFields} = feeComponent.fields;
export const listedComponent = record({...sharedFields, id, period_name: periodname});
export interface ListedComponent extends Of<typeof listedComponent> {}

/** An entry of the older instalment list; `status` is "due" or "paid". */
export const listedInstallment = record({
  id,
  installmentname: text,
  installment_intimate_date: text,
  payableamount: amount,
  totalpaidamount: amount,
  status: text,
  referenceIds: joined(text),
  componentperiodids: joined(text),
  school_bank_id: id,
  feetemplateid: id,
  fee_component_array: list(listedComponent),
  isSelected: yes,
});
export interface ListedInstallment extends Of<typeof listedInstallment> {}

/** The older instalment list. */
export const installmentList = record({
  feeinstallmentarray: json(list(listedInstallment)),
  finearray: json(list(feeFine)),
});
export interface InstallmentList extends Of<typeof installmentList> {}
export const installmentListReply = reply(installmentList);

/** A fee bill; `report` is the path of its page on the school's server. */
export const feeChallanRecord = record({
  billname: text,
  createdon: text,
  duedate: text,
  report: text,
});
export interface FeeChallanRecord extends Of<typeof feeChallanRecord> {}
export const feeChallanReply = reply(record({challanArray: list(feeChallanRecord)}));
export interface FeeChallanReply extends Of<typeof feeChallanReply> {}

/** `type` is "Credit" for money that came in. */
export const walletTransaction = record({
  type: text,
  narration: text,
  wd_amount: amount,
  fromDateInString: text,
});
export interface WalletTransaction extends Of<typeof walletTransaction> {}

export const walletStatement = record({
  balance: amount,
  totalcredit: amount,
  totaldebit: amount,
  income_expense_array: list(walletTransaction),
  /** the credits alone, and the debits alone */
  incomjosnarray: list(walletTransaction),
  expensejsonarray: list(walletTransaction),
});
export interface WalletStatement extends Of<typeof walletStatement> {}
export const walletReply = reply(walletStatement);

/** Something that the school's shop sold to the student; `saleDate` is "DD-MM-YYYY". */
export const saleItemRecord = record({
  requisitionNo: text,
  itemName: text,
  saleDate: text,
  quantity: amount,
  salePrice: amount,
  amount,
  totalAmount: amount,
});
export interface SaleItemRecord extends Of<typeof saleItemRecord> {}
export const saleItemReply = reply(list(saleItemRecord));

/** One sale, as its receipt's screen takes it. */
export type SaleReceipt = {
  RequisitionNo?: string;
  ItemName?: string;
  SaleDate?: string;
  SalePrice?: Amount;
  Quantity?: Amount;
  TotalAmount?: Amount;
};
