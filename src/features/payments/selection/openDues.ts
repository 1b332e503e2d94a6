import type {FeeInstallmentwiseData} from '@/contract/fees';

import {totalOf} from './amounts';

const installmentsOf = (record: FeeInstallmentwiseData) => {
  const {installment_data = {}, template_installment_data = {}} = record;
  return [installment_data, ...Object.values(template_installment_data)].flatMap(each =>
    Object.values(each),
  );
};

/**
 * What a fee record says is open, as one text: it changes when anybody pays, and when a fine grows. Nothing else
 * counts, or a record that names the time of its answer would hold back every payment.
 */
export const openDuesOf = (record: FeeInstallmentwiseData) => {
  const installments = installmentsOf(record);
  const amounts = [
    ...installments.map(({paidamount}) => paidamount),
    ...(record.finearray ?? []).map(({finapayable}) => finapayable),
    record.pending_imprest_amt,
    record.total_misc_due_amt,
    record.total_advance_amt,
    record.total_due_amt,
    record.total_paid_amt_as_on_date,
    record.total_fine,
    record.advance_fee,
    record.last_year_amount,
    record.previous_amt,
  ];
  return JSON.stringify([
    installments.map(({componentperiodids}) => componentperiodids),
    // "500.00" is 500
    amounts.map(amount => totalOf(amount)),
  ]);
};

/** What is ordered beside the dues, and how the school lets the payer choose. */
const choiceFields = [
  'referenceIds',
  'school_bank_id',
  'feetemplateid',
  'feecycle',
  'componentperiodid',
  'payableamount',
  'student_online_fee_mode',
  'component_selection',
  'installment_seq_ignore',
  'normal_fine',
];

/** The same with all that a choice rests on: one that was made in another record would order something else. */
export const choiceBasisOf = (record: FeeInstallmentwiseData) =>
  openDuesOf(record) + JSON.stringify([record, installmentsOf(record)], choiceFields);
