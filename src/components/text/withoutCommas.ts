/** A figure as schools write it, "1,05,000.00", without the commas that `parseFloat` stops at. */
export const withoutCommas = (figure: unknown) => String(figure).replace(/(\d),(?=\d)/g, '$1');
