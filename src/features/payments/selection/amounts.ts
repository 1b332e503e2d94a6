import {numberOf, withoutCommas} from '@/components/text/withoutCommas';

/** A total to the paisa: adding decimal numbers leaves noise far behind the point. */
export const totalOf = (...amounts: unknown[]) => {
  const sum = amounts.reduce<number>((total, amount) => total + numberOf(amount), 0);
  return Math.round(sum * 100) / 100 + 0;
};

/** A typed amount; whatever is no plain number ("1,000") counts as none. */
export const typedAmount = (text: string) =>
  /^(\d+\.?\d*|\.\d+)$/.test(text) ? Number(text) : NaN;

/** No bank moves parts of a paisa. */
const hasPartsOfPaisa = (text: string) => /\.\d\d\d*[1-9]/.test(text);

/** The amount that a field starts with, as the school has written it but without commas and parts of a paisa. */
export const offeredAmount = (amount: unknown) => {
  const text = withoutCommas(amount ?? '');
  return hasPartsOfPaisa(text) ? String(totalOf(text)) : text;
};

/** Why a freely chosen amount can't be paid; nothing when it can. */
export const amountRefusal = (text: string, minimum: unknown) => {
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
