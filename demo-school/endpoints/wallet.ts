import type {ApiReply} from '../../src/contract/common';
import type {
  FeeChallanReply,
  SaleItemRecord,
  WalletStatement,
  WalletTransaction,
} from '../../src/contract/fees';
import {daysAgo, DMY} from '../core/dates';
import {done, filled, type Endpoints} from '../core/endpoints';
import {hasLongLists, sumOf} from '../core/ledger';
import type {Student} from '../core/schools';
import {challans, sales, walletEntries} from '../data/fees';
import {rupees} from './fees';

/** The rows once, or a thousand of them for the pupil with long lists. */
const rowsFor = <Row>(student: Student, rows: readonly Row[]): Row[] =>
  hasLongLists(student)
    ? Array.from({length: 1000}, (_, at) => rows[at % rows.length]!)
    : [...rows];

const walletOf = (student: Student): WalletStatement => {
  const entries = rowsFor(student, walletEntries);
  const all = entries.map(([days, paise, narration], at): WalletTransaction => ({
    type: paise > 0 ? 'Credit' : 'Debit',
    narration,
    wd_amount: rupees(Math.abs(paise), at % 2 > 0),
    fromDateInString: daysAgo(days).format('DD MMM, YYYY'),
  }));
  const credit = sumOf(entries, ([, paise]) => Math.max(paise, 0));
  const debit = sumOf(entries, ([, paise]) => Math.max(-paise, 0));
  return {
    balance: rupees(credit - debit),
    totalcredit: rupees(credit),
    totaldebit: rupees(debit),
    income_expense_array: all,
    incomjosnarray: all.filter(({type}) => type === 'Credit'),
    expensejsonarray: all.filter(({type}) => type === 'Debit'),
  };
};

const salesTo = (student: Student) =>
  rowsFor(student, sales).map(([days, pieces, price, itemName], at): SaleItemRecord => ({
    requisitionNo: `RQ-${String(2417 - at).padStart(4, '0')}`,
    itemName,
    saleDate: daysAgo(days).format(DMY),
    quantity: String(pieces),
    salePrice: rupees(price, true),
    amount: rupees(price * pieces, true),
    totalAmount: rupees(price * pieces, true),
  }));

/** The single child owes nothing and has no bills, no wallet and no purchases either. */
const hasLists = ({studentprofileid}: Student) => (studentprofileid - 1) % 100 !== 10;

/** Fee bills, the student's wallet, and what the school's shop has sold. */
export const wallet: Endpoints = {
  student: {
    'GET api/mobile/feechallandetails': ({student, query}): FeeChallanReply => {
      filled(query, 'studentprofileid');
      filled(query, 'studentid');
      const challanArray = challans.map(([issued, due, billname], at) => ({
        billname,
        createdon: issued === null ? '' : daysAgo(issued).format(DMY),
        duedate: due === null ? '' : daysAgo(-due).format(DMY),
        report: at % 2 ? `files/fee-bill-${at}.html` : 'files/fee-challan.png',
      }));
      return {...done, data: {challanArray: hasLists(student) ? challanArray : []}};
    },
    'GET api/mobile/ImprestAccountDetails': ({student, query}): ApiReply<WalletStatement> => {
      filled(query, 'studentprofileid');
      return {...done, data: hasLists(student) ? walletOf(student) : {}};
    },
    'GET api/inventory/studentwise_sale_item_data': ({
      student,
      query,
    }): ApiReply<SaleItemRecord[]> => {
      filled(query, 'studentprofileid');
      filled(query, 'limit');
      return {...done, data: hasLists(student) ? salesTo(student) : []};
    },
  },
};
