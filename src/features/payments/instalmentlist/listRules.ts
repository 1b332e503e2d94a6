import type {
  FeeDashboard,
  FeeFine,
  FeeSelection,
  InstallmentList,
  ListedComponent,
  ListedInstallment,
} from '@/contract/fees';
import {numberOf} from '@/lib/numberOf';

import {payableTotal, totalOf} from '../selection/amounts';
import {joinIds} from '../selection/feeRules';

export type ListData = {installments: ListedInstallment[]; fines: FeeFine[]};

/** The instalments as they come, none ticked; without a list there are no fines either. */
export const readInstallments = ({
  feeinstallmentarray: list,
  finearray = [],
}: InstallmentList): ListData => ({
  installments: (list ?? []).map((entry, id) => ({id, ...entry, isSelected: false})),
  fines: list ? finearray : [],
});

/** Every fine counts, whether or not an instalment is ticked. */
export const listTotal = (ticked: readonly ListedInstallment[], fines: readonly FeeFine[]) =>
  payableTotal(
    totalOf(
      ...ticked.map(entry => entry.payableamount ?? 0),
      ...fines.map(fine => fine.finapayable ?? 0),
    ),
  );

type Dues = Pick<FeeDashboard, 'previous_amt' | 'total_advance_amt'>;

/** What the ticked components of one instalment cost, alone and with what is open from before. */
export const componentSums = (
  ticked: readonly ListedComponent[],
  {previous_amt = 0, total_advance_amt = 0}: Dues,
) => {
  const subTotal = totalOf(...ticked.map(component => component.payableamount ?? 0));
  return {subTotal, total: totalOf(previous_amt, subTotal, -numberOf(total_advance_amt))};
};

/** What goes on to the payment: the total with the ids that the ticked instalments carry. */
export const selectionOfTicked = (
  ticked: readonly ListedInstallment[],
  fines: readonly FeeFine[],
): FeeSelection & {amount?: number} => ({
  amount: listTotal(ticked, fines),
  selected_referenceIds: joinIds(ticked.map(entry => entry.referenceIds)),
  selected_componentperiodids: joinIds(ticked.map(entry => entry.componentperiodids)),
  school_bank_id: ticked[0]?.school_bank_id,
  feetemplateid: ticked[0]?.feetemplateid,
});
