import type {FeeInstallmentwiseData} from '@/contract/fees';

import {totalOf} from './amounts';

/**
 * What a fee record says is open, as one text: it changes when anybody pays, and when a fine grows. Nothing else
 * counts, or a record that names the time of its answer would hold back every payment.
 */
export const openDuesOf = (record: FeeInstallmentwiseData) => {
  const {installment_data = {}, template_installment_data = {}, finearray = []} = record;
  const installments = [installment_data, ...Object.values(template_installment_data)].flatMap(
    each => Object.values(each),
  );
  const amounts = [
    ...installments.map(({paidamount}) => paidamount),
    ...finearray.map(({finapayable}) => finapayable),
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
