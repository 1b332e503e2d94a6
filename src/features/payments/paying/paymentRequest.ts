/*
 * Turns a fee selection, the student's record and the payer's details into the body of a payment
 * request. isAnyAmount decides between the two shapes, and startPayment uses it to pick the
 * matching call. Nothing is checked or sent here.
 */
import {Platform} from 'react-native';

import type {FeeSelection} from '@/contract/fees';
import type {DashboardData} from '@/contract/home';
import type {BillingDetails, CustomPayment, InstalmentPayment} from '@/contract/payments';

type Student = Partial<DashboardData>;

const device_type = Platform.OS === 'ios' ? 'ios' : 'android';

/**
 * The comparison is made on text, so 3 and '3' both count, while a missing type becomes
 * 'undefined' and leads to instalments.
 */
export const isAnyAmount = ({fee_type}: FeeSelection) => String(fee_type) === '3';

/** What starts the payment of instalments, in the server's order. */
export const instalmentPayment = (
  selection: FeeSelection,
  student: Student,
  payer: BillingDetails,
): InstalmentPayment => ({
  classid: student.classid,
  sectionid: student.sectionid,
  studentprofileid: student.studentprofileid,
  studentid: student.studentid,
  academicyearid: selection.academicyearid,
  referenceIds: selection.selected_referenceIds || '',
  componentperiodids: selection.selected_componentperiodids || '',
  totalamount: selection.amount,
  advance_amount: selection.total_advance_amt,
  pending_imprest_amt: selection.pending_imprest_amt,
  misc_fee_type_id: selection.misc_fee_type_id,
  ismobile: 1,
  school_bank_id: selection.school_bank_id || '',
  feetemplateid: selection.feetemplateid || '',
  mobileno: payer.mobile,
  emailid: payer.email,
  device_type,
  ...(selection.isMultiGateway && {marchant_id: selection.selectedPaymentGatewayId}),
});

/**
 * The sum comes from custom_amount, not from the amount that instalmentPayment sends. Only this
 * body carries the payer's address.
 */
export const customPayment = (
  selection: FeeSelection,
  student: Student,
  payer: BillingDetails,
): CustomPayment => ({
  feedata: {
    __studentprofile_id__: student.studentprofileid,
    paid_amt: selection.custom_amount,
    address: payer.address,
    mobileno: payer.mobile,
    emailid: payer.email,
    __student_id__: student.studentid,
    advance_amount: selection.total_advance_amt,
  },
  isIOSNewCall: 1,
  is_custom_fee: 1,
  device_type,
});
