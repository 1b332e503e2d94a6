import type {ApiReply} from '../../src/contract/common';
import type {
  Amount,
  FeeComponent,
  feeDashboard,
  FeeFine,
  FeeInstallment,
  feeInstallmentwiseData,
  feeInstallmentwiseReply,
  FeeReceiptRecord,
  installmentListReply,
  Installments,
  ListedInstallment,
} from '../../src/contract/fees';
import type {Sent} from '../../src/contract/kinds';
import {DMY, now} from '../core/dates';
import {done, filled, required, type Endpoints, type StudentCall} from '../core/endpoints';
import {fileAt} from '../core/files';
import {
  dueToday,
  finesIn,
  ledgersOf,
  openIn,
  openOf,
  paidIn,
  sumOf,
  type Ledger,
  type Part,
  type Quarter,
} from '../core/ledger';
import {refuse} from '../core/request';
import type {Student} from '../core/schools';
import {terms} from '../data/fees';
import {accounts} from '../data/gateways';

/** Servers write sums as numbers or as texts. */
export const rupees = (paise: number, asText = false): Amount =>
  asText ? (paise / 100).toFixed(2) : paise / 100;

const componentOf = (part: Part, quarter: Quarter, plan: Ledger['plan']): FeeComponent => ({
  componentname: part.name,
  periodname: quarter.name,
  payableamount: rupees(part.cost - part.paid, !plan.asText),
  totalpayableamount: rupees(part.cost, !plan.asText),
  totalpaidamount: rupees(part.paid, !plan.asText),
  componentperiodid: part.id,
});

const installmentOf = (quarter: Quarter, {plan}: Ledger): FeeInstallment => {
  const open = quarter.parts.filter(({cost, paid}) => cost > paid);
  const {lateFee} = quarter;
  return {
    installment_to_date: quarter.until.format(DMY),
    installment_intimate_date: quarter.from.format(DMY),
    installmentname:
      Object.keys(plan.templates).length > 1
        ? `${quarter.template}, ${quarter.name}`
        : quarter.name,
    paidamount: rupees(openIn(quarter), plan.asText),
    totalpaidamount: rupees(paidIn(quarter), plan.asText),
    referenceIds: quarter.reference,
    componentperiodids: open.map(({id}) => id).join(','),
    school_bank_id: 3,
    feetemplateid: quarter.templateId,
    feecycle: open.map(part => componentOf(part, quarter, plan)),
    ...(lateFee && {Late_Fee: {finename: 'Late fee, waived until today', finapayable: 0}}),
  };
};

/** The quarters of a template by name: those with something left to pay, or the others. */
const byName = (ledger: Ledger, isOpen: boolean, template?: string): Installments =>
  Object.fromEntries(
    ledger.quarters
      .filter(each => !template || each.template === template)
      .filter(quarter => (isOpen ? openIn(quarter) : paidIn(quarter)) > 0)
      .map(quarter => [quarter.name, installmentOf(quarter, ledger)]),
  );

const byTemplate = (ledger: Ledger, isOpen: boolean) =>
  Object.fromEntries(
    Object.keys(ledger.plan.templates).map((template, at) => [
      `${40 + at}__XX__${template}`,
      byName(ledger, isOpen, template),
    ]),
  );

const finesOf = (ledger: Ledger): FeeFine[] =>
  ledger.fines
    .filter(({due}) => due > 0)
    .map(({name, days, due, paid}) => ({
      finename: name,
      duedays: days,
      finapayable: rupees(due, true),
      finepaid: rupees(paid),
      fine_waiver: 0,
    }));

/** The parts of a free amount, so that they add up to it. */
const breakdown = (ledger: Ledger, quarters: Quarter[]): FeeComponent[] => [
  ...quarters.flatMap(quarter =>
    quarter.parts
      .filter(({cost, paid}) => cost > paid)
      .map(part => componentOf(part, quarter, ledger.plan)),
  ),
  ...finesOf(ledger).map(fine => ({componentname: fine.finename, payableamount: fine.finapayable})),
  ...(ledger.advance
    ? [{componentname: 'Advance held by the school', payableamount: rupees(-ledger.advance)}]
    : []),
];

const earlier = (ledgers: Ledger[], ledger: Ledger) =>
  ledgers.slice(0, ledgers.indexOf(ledger)).filter(each => openOf(each) > 0);

const gateways = accounts.map(({id, name}) => ({id, name}));

const recordOf = (ledgers: Ledger[], ledger: Ledger): Sent<typeof feeInstallmentwiseData> => {
  const {plan, wallet, other, advance} = ledger;
  const open = sumOf(ledger.quarters, openIn);
  const fines = finesIn(ledger);
  const old = earlier(ledgers, ledger);
  const oldDues = rupees(sumOf(old, openOf));
  const common: Sent<typeof feeInstallmentwiseData> = {
    student_online_fee_mode: plan.asText ? String(plan.mode) : plan.mode,
    finearray: finesOf(ledger),
    normal_fine: fines ? 'normal_fine' : '',
    total_advance_amt: rupees(advance),
    total_misc_due_amt: rupees(other),
    misc_fee_name: other ? plan.other![0] : '',
    misc_fee_type_id: other ? 5 : undefined,
    imprest_fee_name: wallet ? 'Wallet of the student' : 0,
    ...(plan.wallet && {pending_imprest_amt: rupees(wallet, true)}),
    previous_amt: oldDues,
    previous_academic_year_names: old.map(({year}) => year.name).join(', '),
    ignore_previous_year_fee: plan.ignoresOldDues ? 1 : 0,
    is_marchant_selection: plan.choosesGateway ? 1 : 0,
    ...(plan.choosesGateway && {
      marchant_details: {Student_Fee_Mobile_Android: gateways, Student_Fee_Mobile_IOS: gateways},
    }),
    component_selection: plan.tickComponents ? 1 : 0,
    installment_seq_ignore: plan.freeOrder ? 1 : 0,
    fee_detail_hide_in_online: plan.hidesDetails ? 1 : 0,
    termcondition: terms,
  };
  if (plan.mode === 3) {
    const due = ledger.quarters.filter(({until}) => until.isBefore(now()));
    return {
      ...common,
      total_due_amt: rupees(dueToday(ledger), plan.asText),
      total_fee_array: breakdown(ledger, due),
      total_paid_amt_as_on_date: rupees(Math.max(open + fines - advance, 0), plan.asText),
      current_fee_array: breakdown(ledger, ledger.quarters),
      total_fine: rupees(fines),
      advance_fee: rupees(advance),
      min_amt_in_custom_fee: plan.minimum && rupees(plan.minimum),
      last_year_amount: oldDues,
    };
  }
  const isAlone = Object.keys(plan.templates).length === 1;
  return {
    ...common,
    ...(isAlone && {
      installment_data: byName(ledger, true),
      paid_installment_data: byName(ledger, false),
    }),
    ...(plan.mode === 2 && {
      template_installment_data: byTemplate(ledger, true),
      paid_template_installment_data: byTemplate(ledger, false),
    }),
  };
};

/** The ledger of the year that a request names. */
const ledgerOf = ({student, fields}: StudentCall): Ledger => {
  const id = filled(fields, 'academicyearid');
  required(fields, 'studentprofileid');
  const ledger = ledgersOf(student).find(({year}) => String(year.id) === id);
  return ledger ?? refuse(400, 'There is no such session');
};

const installmentwise = (call: StudentCall): Sent<typeof feeInstallmentwiseReply> => {
  filled(call.fields, 'studentid');
  const ledger = ledgerOf(call);
  const {refusal} = ledger.plan;
  return {
    ...done,
    data: refusal ? {error_msg: refusal} : recordOf(ledgersOf(call.student), ledger),
  };
};

/** The older list: what is open and what is paid, one entry each. */
const installmentList = (call: StudentCall): Sent<typeof installmentListReply> => {
  const ledger = ledgerOf(call);
  const listed = (isOpen: boolean) =>
    Object.values(byName(ledger, isOpen)).map(
      ({paidamount, feecycle, ...entry}): ListedInstallment => ({
        ...entry,
        payableamount: paidamount,
        status: isOpen ? 'due' : 'paid',
        fee_component_array: feecycle?.map(({periodname, ...part}) => ({
          ...part,
          period_name: periodname,
        })),
      }),
    );
  const data = {
    feeinstallmentarray: JSON.stringify([...listed(true), ...listed(false)]),
    finearray: JSON.stringify(finesOf(ledger)),
  };
  return {...done, data: ledger.plan.refusal ? {} : data};
};

const dashboardOf = (student: Student): Sent<typeof feeDashboard> => {
  const ledgers = ledgersOf(student);
  const ledger = ledgers.at(-1)!;
  const old = earlier(ledgers, ledger);
  const whole = sumOf(ledger.quarters, ({parts}) => sumOf(parts, ({cost}) => cost));
  return {
    total_amt: rupees(whole),
    total_payable_amt: rupees(whole),
    total_paid_amt: rupees(sumOf(ledger.quarters, paidIn)),
    total_due_amt: rupees(dueToday(ledger)),
    total_latefee_amt: rupees(finesIn(ledger)),
    total_advance_amt: rupees(ledger.advance),
    hide_advance_fee: ledger.plan.mode === 4 ? 1 : 0,
    previous_amt: rupees(sumOf(old, openOf)),
    previous_academic_year_names: old.map(({year}) => year.name).join(', '),
  };
};

const receiptsOf = ({payments}: Ledger): FeeReceiptRecord[] =>
  payments
    .toSorted((one, other) => other.day.valueOf() - one.day.valueOf())
    .map(({receipt, day, paise, by}) => ({
      receiptno: receipt,
      paymentMode: by,
      depositedate: day.format(DMY),
      paid_amount: rupees(paise),
      receiptdownloadlink: fileAt(`fee-receipt-${receipt.replace(/\W/g, '-')}.pdf`),
    }));

export const fees: Endpoints = {
  student: {
    'POST api/studentfee/feedashboard': ({
      student,
      fields,
    }): ApiReply<Sent<typeof feeDashboard>> => {
      filled(fields, 'studentid');
      return {...done, data: dashboardOf(student)};
    },
    'POST api/studentfee/feeinstallmentwise': installmentwise,
    'POST api/studentfee/feeinstallment': installmentList,
    'POST api/studentfee/studentfeereceipts': (call): ApiReply<FeeReceiptRecord[]> => {
      filled(call.fields, 'studentprofileid');
      const all = ledgersOf(call.student).toReversed();
      const named = call.fields.academicyearid ? [ledgerOf(call)] : all;
      return {...done, data: named.flatMap(receiptsOf)};
    },
  },
};
