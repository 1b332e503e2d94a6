import {numberOf, withoutCommas} from '@/lib/numberOf';

/** A total to the paisa: adding decimal numbers leaves noise far behind the point. */
export const totalOf = (...amounts: unknown[]) => {
  const sum = amounts.reduce<number>((total, amount) => total + numberOf(amount), 0);
  return Math.round(sum * 100) / 100 + 0;
};

/** Nothing for a total that lacks a part: nobody can pay it. */
export const payableTotal = (total: number) => (Number.isNaN(total) ? undefined : total);

/** "₹5,000 " as the figure that the school gets, 5000. In "5,50" the comma may be a point: that is no amount. */
export const writtenAmount = (text: string) => {
  const figure = text.replace(/^\s*(₹|rs\.?)|\s|(\/-|\.)\s*$/gi, '');
  return /^\d{1,3}(,\d{2,3})*,\d{3}(\.|$)/.test(figure) ? withoutCommas(figure) : figure;
};

/** A typed amount; whatever is no number counts as none. */
const typedAmount = (text: string) => (/^(\d+\.?\d*|\.\d+)$/.test(text) ? Number(text) : NaN);

/** No bank moves parts of a paisa. */
const hasPartsOfPaisa = (text: string) => /\.\d\d\d*[1-9]/.test(text);

/** The amount that a field starts with, as the school has written it but without commas and parts of a paisa. */
export const offeredAmount = (amount: unknown) => {
  const text = withoutCommas(amount ?? '');
  return hasPartsOfPaisa(text) ? String(totalOf(text)) : text;
};

/** Why a freely chosen amount can't be paid; nothing when it can. */
export const amountRefusal = (typed: string, minimum: unknown) => {
  const text = writtenAmount(typed);
  const amount = typedAmount(text);
  if (hasPartsOfPaisa(text)) {
    return 'Please enter rupees and paise only';
  }
  if (numberOf(minimum) > 0) {
    return amount >= numberOf(minimum)
      ? undefined
      : `You cann't pay less than ${String(minimum)} amount`;
  }
  return amount > 0 ? undefined : 'Please enter the amount to pay';
};
