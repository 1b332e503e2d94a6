import dayjs from 'dayjs';

import type {
  FeeComponent,
  FeeInstallment,
  FeeInstallmentwiseData,
  FeeSelection,
  Installments,
} from '@/contract/fees';
import {parseDay} from '@/lib/dates';
import {numberOf} from '@/lib/numberOf';

import {payableTotal, totalOf} from './amounts';
import type {FeePage} from './feePages';
import {openDuesOf} from './openDues';

/** An instalment to choose: `selected_component_amount` is what the payer chose to pay of it. */
export type OpenInstallment = FeeInstallment & {
  installment_name: string;
  isSelected: boolean;
  selected_component_amount: number | string;
};

/** A fee record with the payer's choice. Every step returns a new one. */
export type FeeRecord = FeeInstallmentwiseData & {
  installment_array: OpenInstallment[];
  paid_installment_array?: FeeInstallment[];
  total_selected_amount: number;
  selected_referenceIds: string;
  selected_componentperiodids: string;
  /** the key of the fee template that the payer chose */
  template?: string;
};

/** What changed the choice; it decides what becomes of the fines when nothing is chosen. */
type Sense = '+' | '-' | '';

const nothingChosen = {
  installment_array: [],
  total_selected_amount: 0,
  selected_referenceIds: '',
  selected_componentperiodids: '',
};

export const emptyRecord: FeeRecord = {...nothingChosen, total_selected_amount: NaN};

/** What the payer has chosen, to put into a newer record with the same dues. */
export const choiceIn = ({
  installment_array,
  total_selected_amount,
  selected_referenceIds,
  selected_componentperiodids,
  template,
}: FeeRecord) => ({
  installment_array,
  total_selected_amount,
  selected_referenceIds,
  selected_componentperiodids,
  template,
});

export const isCustomAmount = ({student_online_fee_mode: mode}: FeeInstallmentwiseData) =>
  String(mode) === '3';

/** Ids as the server takes them: a text with commas. */
export const joinIds = (ids: readonly unknown[]) =>
  ids.filter(id => id !== undefined && id !== null && id !== '').join(',');

/** The fines to show: on one of the pages a first one of nothing hides them all. */
export const shownFines = ({finearray = []}: FeeInstallmentwiseData, page: FeePage) =>
  page.listsFinesByFirst && !(numberOf(finearray[0]?.finapayable) > 0) ? [] : finearray;

const tickedOf = ({feecycle = []}: FeeInstallment) => feecycle.filter(each => each.isSelected);

/** All ids of an instalment as the server joined them, or those of the ticked components alone. */
const componentIdsOf = (entry: OpenInstallment, page: FeePage) => {
  const ticked = tickedOf(entry);
  const isWhole = !page.sumsComponents && ticked.length === (entry.feecycle?.length ?? 0);
  return isWhole ? [entry.componentperiodids] : ticked.map(each => each.componentperiodid);
};

const marked = (
  entry: FeeInstallment,
  installment_name: string,
  isSelected: boolean,
): OpenInstallment => ({
  ...entry,
  installment_name,
  isSelected,
  selected_component_amount: isSelected ? (entry.paidamount ?? 0) : 0,
  feecycle: (entry.feecycle ?? []).map(component => ({...component, isSelected})),
});

/** Total and ids of what is chosen now. */
export const recomputeSelectedTotal = (
  record: FeeRecord,
  sense: Sense,
  page: FeePage,
): FeeRecord => {
  const installment_array = page.sumsComponents
    ? record.installment_array.map(entry => ({
        ...entry,
        selected_component_amount: totalOf(...tickedOf(entry).map(each => each.payableamount ?? 0)),
      }))
    : record.installment_array;
  const chosen = installment_array.filter(entry => entry.isSelected);
  const selected_referenceIds = joinIds(chosen.map(entry => entry.referenceIds));
  const fines = record.normal_fine === 'normal_fine' ? (record.finearray ?? []) : [];
  const amounts: unknown[] = [
    ...chosen.map(entry => entry.selected_component_amount),
    ...fines.map(fine => fine.finapayable ?? 0),
  ];
  const hasImprest = record.pending_imprest_amt !== undefined;
  if (hasImprest && selected_referenceIds) {
    amounts.push(record.pending_imprest_amt);
  }
  const dropsFines = hasImprest && !selected_referenceIds && sense === '-';
  return {
    ...record,
    installment_array,
    total_selected_amount: dropsFines ? 0 : totalOf(...amounts),
    selected_referenceIds,
    selected_componentperiodids: joinIds(chosen.flatMap(entry => componentIdsOf(entry, page))),
  };
};

/** Due is what ends today or earlier. */
const isDue = ({installment_to_date}: FeeInstallment) =>
  parseDay(installment_to_date)?.isBefore(dayjs()) ?? false;

/** The unpaid instalments, with those chosen that are due. */
export const preselectDueInstallments = (
  record: FeeRecord,
  installments: Installments,
  page: FeePage,
): FeeRecord => {
  const installment_array = Object.entries(installments).map(([name, entry]) =>
    marked(entry, name, isDue(entry)),
  );
  const isFixed = String(record.student_online_fee_mode) === '4';
  const chosen = recomputeSelectedTotal(
    {
      ...record,
      installment_array,
      component_selection: isFixed ? false : record.component_selection,
      fee_component_wise_detail_hide: false,
    },
    '+',
    page,
  );
  const due = installment_array.filter(entry => entry.isSelected);
  return {
    ...chosen,
    selected_componentperiodids: joinIds(due.map(entry => entry.componentperiodids)),
  };
};

const existing = <Value>(value: Value | undefined | null): Value => {
  if (!value) {
    throw new TypeError('The fee record lacks a part that its mode needs');
  }
  return value;
};

/** What a reply looks like when it opens. One that lacks what its mode needs is an error. */
export const prepareRecord = (data: FeeInstallmentwiseData, page: FeePage): FeeRecord => {
  const record = {...data, ...nothingChosen};
  if (page.offersGateways && data.is_marchant_selection && !isCustomAmount(data)) {
    existing(data.marchant_details);
  }
  switch (String(data.student_online_fee_mode)) {
    case '0':
    case '1':
    case '4':
      return {
        ...preselectDueInstallments(record, existing(data.installment_data), page),
        paid_installment_array: Object.values(existing(data.paid_installment_data)),
      };
    case '2': {
      const isAlone = Object.keys(data.template_installment_data ?? {}).length === 1;
      const open =
        isAlone && page.skipsOnlyTemplate
          ? preselectDueInstallments(record, existing(data.installment_data), page)
          : record;
      const paid = Object.values(data.paid_template_installment_data ?? {});
      return {...open, paid_installment_array: paid.flatMap(each => Object.values(each))};
    }
    case '3':
      return record;
    default:
      return emptyRecord;
  }
};

/** Instalments are chosen from the first one on. Tells why a tap at this place is refused. */
export const orderRefusal = (
  entries: readonly {isSelected?: boolean}[],
  place: number,
  previous = 'previous',
) => {
  if (entries[place]?.isSelected) {
    return entries[place + 1]?.isSelected ? 'Please unselect next installment first' : undefined;
  }
  return place === 0 || entries[place - 1]?.isSelected
    ? undefined
    : `Please select ${previous} installment first`;
};

const replaced = <Item>(list: readonly Item[], place: number, item: Item) =>
  list.map((each, at) => (at === place ? item : each));

const withInstallment = (record: FeeRecord, place: number, entry: OpenInstallment): FeeRecord => ({
  ...record,
  installment_array: replaced(record.installment_array, place, entry),
});

export const applyInstallmentToggle = (
  record: FeeRecord,
  sense: '+' | '-',
  place: number,
  page: FeePage,
) => {
  const entry = record.installment_array[place]!;
  const changed = marked(entry, entry.installment_name, sense === '+');
  return recomputeSelectedTotal(withInstallment(record, place, changed), sense, page);
};

/** The payer tapped an instalment: the new record, or the words that refuse it. */
export const toggleInstallment = (
  record: FeeRecord,
  place: number,
  page: FeePage,
): FeeRecord | string => {
  const {installment_array, installment_seq_ignore} = record;
  const refusal = installment_seq_ignore ? undefined : orderRefusal(installment_array, place);
  const sense = installment_array[place]?.isSelected ? '-' : '+';
  return refusal ?? applyInstallmentToggle(record, sense, place, page);
};

/** The payer tapped a component in an instalment's sheet. */
export const toggleComponent = (entry: OpenInstallment, component: FeeComponent) => {
  const isSelected = !component.isSelected;
  const change = numberOf(component.payableamount ?? 0) * (isSelected ? 1 : -1);
  return {
    ...entry,
    feecycle: entry.feecycle?.map(each => (each === component ? {...each, isSelected} : each)),
    selected_component_amount: totalOf(entry.selected_component_amount, change),
  };
};

/** The payer closed that sheet with "Select". */
export const takeComponents = (
  record: FeeRecord,
  place: number,
  entry: OpenInstallment,
  page: FeePage,
) => recomputeSelectedTotal(withInstallment(record, place, entry), '', page);

/** The unpaid instalments of one fee template, none of them chosen. */
export const chooseTemplate = (record: FeeRecord, key: string, page: FeePage) => {
  const installments = Object.entries(record.template_installment_data?.[key] ?? {});
  const installment_array = installments.map(([name, entry]) => marked(entry, name, false));
  return recomputeSelectedTotal({...record, installment_array, template: key}, '+', page);
};

export const templateName = (key: string) => key.split('__XX__')[1] ?? key;

/** Nothing without a record, or when the record lacks a part of the sum. */
export const amountToPay = (record: FeeRecord, page: FeePage) => {
  const {total_selected_amount, total_misc_due_amt, total_advance_amt} = record;
  return payableTotal(
    page.countsAdvance
      ? totalOf(total_selected_amount, total_misc_due_amt, -numberOf(total_advance_amt))
      : total_selected_amount,
  );
};

/** Dues of earlier years that hold a payment back. */
export const holdsBack = (dues: unknown, {ignore_previous_year_fee}: FeeInstallmentwiseData) =>
  numberOf(dues) > 0 && !ignore_previous_year_fee;

/** What goes on to the payment. */
export const selectionOf = (record: FeeRecord, page: FeePage): FeeSelection => ({
  amount: amountToPay(record, page),
  previous_amt: record.previous_amt,
  misc_fee_type_id: record.misc_fee_type_id,
  pending_imprest_amt: record.pending_imprest_amt,
  total_advance_amt: record.total_advance_amt,
  disable_previous_year_fee_in_online: record.disable_previous_year_fee_in_online,
  selected_referenceIds: record.selected_referenceIds,
  selected_componentperiodids: record.selected_componentperiodids,
  fee_type: record.student_online_fee_mode,
  school_bank_id: record.installment_array[0]?.school_bank_id,
  feetemplateid: record.installment_array[0]?.feetemplateid,
  openDues: openDuesOf(record),
  asks: page.asks,
});
