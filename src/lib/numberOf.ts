/** A figure as schools write it, "1,05,000.00", without the commas that `parseFloat` stops at. */
export const withoutCommas = (figure: unknown) => String(figure).replace(/(\d),(?=\d)/g, '$1');

/** The number at the start of an amount; not a number for one that is missing. */
export const numberOf = (amount: unknown) => parseFloat(withoutCommas(amount));
