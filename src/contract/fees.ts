import type {ApiReply, Id, Switch} from './common';

/** Rupees, as a JSON number or as the text of a decimal number. */
export type Amount = number | string;

/** The fee summary of the current school year. */
export type FeeDashboard = {
  /** the whole fee of the year, and what of it was paid */
  total_amt?: Amount;
  total_paid_amt?: Amount;
  total_payable_amt?: Amount;
  total_due_amt?: Amount;
  total_latefee_amt?: Amount;
  total_advance_amt?: Amount;
  hide_advance_fee?: Switch;
  /** dues left from earlier years, and the names of those years */
  previous_amt?: Amount;
  previous_academic_year_names?: string;
};

/** One part of an instalment or of a breakdown: "Tuition Fee". */
export type FeeComponent = {
  componentname?: string;
  periodname?: string;
  payableamount?: Amount;
  totalpayableamount?: Amount;
  totalpaidamount?: Amount;
  componentperiodid?: Id;
  /** ticked by the payer */
  isSelected?: boolean;
};

/** `installment_to_date` and `installment_intimate_date` are "DD-MM-YYYY". */
export type FeeInstallment = {
  /** its last day */
  installment_to_date?: string;
  /** the notice date */
  installment_intimate_date?: string;
  installmentname?: string;
  /** what is now to be paid */
  paidamount?: Amount;
  /** what was paid */
  totalpaidamount?: Amount;
  /** ids joined by "," */
  referenceIds?: string;
  componentperiodids?: string;
  school_bank_id?: Id;
  feetemplateid?: Id;
  feecycle?: FeeComponent[];
  Late_Fee?: {finename?: string; finapayable?: Amount};
};

export type FeeFine = {
  finename?: string;
  /** days overdue */
  duedays?: Amount;
  finapayable?: Amount;
  finepaid?: Amount;
  fine_waiver?: Amount;
};

/** A way to pay that the school offers; `id` goes back with the payment. */
export type PaymentGatewayOption = {id: Id; name?: string};

/** Instalments by name; the order of the keys is their order. */
export type Installments = Record<string, FeeInstallment>;

/** What a student owes for one school year, and how the school lets the payer choose. */
export type FeeInstallmentwiseData = {
  /** a year without a record says why */
  error_msg?: string;
  /** 0, 1 and 4 by instalment (4 with fixed components), 2 by fee template, 3 any amount */
  student_online_fee_mode?: number | string;
  installment_data?: Installments;
  paid_installment_data?: Installments;
  /** by template: its key ends in "__XX__" and the template's name */
  template_installment_data?: Record<string, Installments>;
  paid_template_installment_data?: Record<string, Installments>;
  component_selection?: Switch;
  installment_seq_ignore?: Switch;
  fee_detail_hide_in_online?: Switch;
  fee_component_wise_detail_hide?: Switch;
  /** "normal_fine": every fine is paid with any payment */
  normal_fine?: string;
  finearray?: FeeFine[];
  total_fine?: Amount;
  /** due for the student's wallet */
  pending_imprest_amt?: Amount;
  imprest_fee_name?: Amount;
  total_misc_due_amt?: Amount;
  misc_fee_name?: string;
  misc_fee_type_id?: Id;
  total_advance_amt?: Amount;
  advance_fee?: Amount;
  /** the two sums of the free amount and what they are made of */
  total_due_amt?: Amount;
  total_fee_array?: FeeComponent[];
  total_paid_amt_as_on_date?: Amount;
  current_fee_array?: FeeComponent[];
  min_amt_in_custom_fee?: Amount;
  last_year_amount?: Amount;
  previous_amt?: Amount;
  previous_academic_year_names?: string;
  ignore_previous_year_fee?: Switch;
  disable_previous_year_fee_in_online?: Switch;
  is_marchant_selection?: Switch;
  marchant_details?: {
    Student_Fee_Mobile_Android?: PaymentGatewayOption[];
    Student_Fee_Mobile_IOS?: PaymentGatewayOption[];
  };
  /** the payment terms, as HTML */
  termcondition?: string;
};

export type FeeInstallmentwiseRequest = {
  academicyearid: Id;
  studentid: Id;
  studentprofileid: Id;
  is_mobile_app?: 1;
};
export type FeeInstallmentwiseReply = ApiReply<FeeInstallmentwiseData>;

/** What the payer chose, on its way from a selection screen to the payment. */
export type FeeSelection = {
  amount?: Amount;
  previous_amt?: Amount;
  academicyearid?: Id;
  misc_fee_type_id?: Id;
  pending_imprest_amt?: Amount;
  total_advance_amt?: Amount;
  disable_previous_year_fee_in_online?: Switch;
  selected_referenceIds?: string;
  selected_componentperiodids?: string;
  /** as typed */
  custom_amount?: string;
  /** the record's `student_online_fee_mode` */
  fee_type?: number | string;
  school_bank_id?: Id;
  feetemplateid?: Id;
  selectedPaymentGatewayId?: Id;
  isMultiGateway?: boolean;
};

/** `receiptdownloadlink` is the address of the receipt's document. */
export type FeeReceiptRecord = {
  receiptno?: Id;
  paymentMode?: string;
  depositedate?: string;
  paid_amount?: Amount;
  receiptdownloadlink?: string;
};

/** A component of the older instalment list. */
export type ListedComponent = Omit<FeeComponent, 'periodname'> & {id?: Id; period_name?: string};

/** An entry of the older instalment list; `status` is "due" or "paid". */
export type ListedInstallment = {
  id?: Id;
  installmentname?: string;
  installment_intimate_date?: string;
  payableamount?: Amount;
  totalpaidamount?: Amount;
  status?: string;
  referenceIds?: string;
  componentperiodids?: string;
  school_bank_id?: Id;
  feetemplateid?: Id;
  fee_component_array?: ListedComponent[];
  isSelected?: boolean;
};

/** The older instalment list: both fields are the JSON texts of lists. */
export type InstallmentList = {feeinstallmentarray?: string; finearray?: string};

/** A fee bill; `report` is the path of its page on the school's server. */
export type FeeChallanRecord = {
  billname?: string;
  createdon?: string;
  duedate?: string;
  report?: string;
};
export type FeeChallanReply = ApiReply<{challanArray?: FeeChallanRecord[]}>;

/** `type` is "Credit" for money that came in. */
export type WalletTransaction = {
  type?: string;
  narration?: string;
  wd_amount?: Amount;
  fromDateInString?: string;
};

export type WalletStatement = {
  balance?: Amount;
  totalcredit?: Amount;
  totaldebit?: Amount;
  income_expense_array?: WalletTransaction[];
  /** the credits alone, and the debits alone */
  incomjosnarray?: WalletTransaction[];
  expensejsonarray?: WalletTransaction[];
};

/** Something that the school's shop sold to the student; `saleDate` is "DD-MM-YYYY". */
export type SaleItemRecord = {
  requisitionNo?: string;
  itemName?: string;
  saleDate?: string;
  quantity?: Amount;
  salePrice?: Amount;
  amount?: Amount;
  totalAmount?: Amount;
};

/** One sale, as its receipt's screen takes it. */
export type SaleReceipt = {
  RequisitionNo?: string;
  ItemName?: string;
  SaleDate?: string;
  SalePrice?: Amount;
  Quantity?: Amount;
  TotalAmount?: Amount;
};
