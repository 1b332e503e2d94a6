import type {Amount, SaleItemRecord} from '@/contract/fees';
import {formatDay} from '@/lib/dates';
import {matchesText} from '@/lib/matchesText';
import {withoutCommas} from '@/lib/numberOf';

/** Sales show whole rupees and whole pieces; a fraction is dropped. */
export const whole = (amount: Amount | undefined) => {
  const number = parseInt(withoutCommas(amount), 10);
  return Number.isNaN(number) ? '' : String(number);
};

export const saleDay = ({saleDate}: SaleItemRecord) => formatDay(saleDate, 'DD MMM, YY');

/** The sales that a search finds by item, number or written date. */
export const searchSales = (sales: readonly SaleItemRecord[], text: string) =>
  sales.filter(sale =>
    matchesText(
      {...sale, saleDate: saleDay(sale)},
      ['itemName', 'requisitionNo', 'saleDate'],
      text,
    ),
  );
