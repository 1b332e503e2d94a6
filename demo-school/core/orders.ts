import type {Account} from '../data/gateways';
import {now} from './dates';
import {finesIn, openOf, sumOf, type Ledger} from './ledger';
import {kept, type School, type Student} from './schools';

/** A payment that the school has started. */
export type Order = {
  id: string;
  transaction: string;
  customer: string;
  student: Student;
  account: Account;
  paise: number;
  state: 'open' | 'paid' | 'declined';
  /** how often the app has reported it */
  reports: number;
  /** writes the money to the student's ledger; missing once that is done */
  settle?: () => void;
};

/** Rounded: in floating point, 16980.9 * 100 is no whole number. */
export const inPaise = (amount: unknown) => Math.round(Number(amount) * 100);

export const ordersOf = kept((_: School): Order[] => []);

/** A gateway knows an order by either of its numbers. */
export const findOrder = (schools: readonly School[], reference: unknown) =>
  schools
    .flatMap(school => ordersOf(school))
    .find(({id, transaction}) => [id, transaction].includes(String(reference)));

/** However often the school hears of a payment, it counts once. */
export const settleOrder = (order: Order) => {
  order.settle?.();
  delete order.settle;
};

type Extra = {paise: number; clear: () => void};

const payOff = (ledger: Ledger) => {
  ledger.quarters.flatMap(({parts}) => parts).forEach(part => (part.paid = part.cost));
};

/** What besides instalments may be part of a payment. */
const extrasOf = (ledger: Ledger, older: readonly Ledger[]): Extra[] => [
  {
    paise: finesIn(ledger),
    clear: () =>
      ledger.fines.forEach(fine => Object.assign(fine, {paid: fine.paid + fine.due, due: 0})),
  },
  {paise: ledger.wallet, clear: () => (ledger.wallet = 0)},
  {paise: ledger.other, clear: () => (ledger.other = 0)},
  {paise: -ledger.advance, clear: () => (ledger.advance = 0)},
  {paise: sumOf(older, openOf), clear: () => older.forEach(payOff)},
];

/** The extras that come to this sum, as many of them as possible; nothing when no choice does. */
const extrasFor = (extras: readonly Extra[], paise: number) =>
  Array.from({length: 1 << extras.length}, (_, bits) => extras.filter((__, at) => bits & (1 << at)))
    .toSorted((one, other) => other.length - one.length)
    .find(some => sumOf(some, extra => extra.paise) === paise);

const receipt = (ledger: Ledger, paise: number, by: string) => {
  const count = String(ledger.payments.length + 1).padStart(3, '0');
  ledger.payments.push({receipt: `${ledger.year.name}/8${count}`, day: now(), paise, by});
};

/** Pays chosen components; nothing when the amount is not what they come to. */
export const settleParts = (
  [ledger, ...older]: readonly [Ledger, ...Ledger[]],
  ids: readonly string[],
  paise: number,
  by: string,
): (() => void) | undefined => {
  const parts = ledger.quarters
    .flatMap(quarter => quarter.parts)
    .filter(({id}) => ids.includes(String(id)));
  const rest = paise - sumOf(parts, ({cost, paid}) => cost - paid);
  const some = extrasFor(extrasOf(ledger, older), rest);
  return (
    some &&
    (() => {
      parts.forEach(part => (part.paid = part.cost));
      some.forEach(extra => extra.clear());
      receipt(ledger, paise, by);
    })
  );
};

/** Any amount pays what has been open longest, year by year and the fines of each first; the rest is kept. */
export const settleAmount = (ledgers: readonly Ledger[], paise: number, by: string) => () => {
  let left = paise;
  const take = (due: number) => {
    const paid = Math.min(due, left);
    left -= paid;
    return paid;
  };
  for (const ledger of ledgers.filter(({plan}) => !plan.refusal)) {
    const before = left;
    for (const fine of ledger.fines) {
      const paid = take(fine.due);
      fine.due -= paid;
      fine.paid += paid;
    }
    for (const part of ledger.quarters.flatMap(({parts}) => parts)) {
      part.paid += take(part.cost - part.paid);
    }
    if (ledger === ledgers.at(-1)) {
      ledger.advance += left;
      left = 0;
    }
    if (left < before) {
      receipt(ledger, before - left, by);
    }
  }
};
