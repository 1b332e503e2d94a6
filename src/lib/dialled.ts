/**
 * A phone's field often holds more than one can dial: "98765 43210 / 98765 43211", "0172-2701234 Ext. 12".
 * The first number counts, with what may be dialled after it (",12"); other addresses stay as they are.
 */
export const dialled = (address: string) => {
  const [, scheme, encoded = ''] = /^(tel:)(.*)$/is.exec(address) ?? [];
  // A "#" would end the address.
  const written = encoded.replace(/%(?!23)[2-7][\da-f]/gi, decodeURIComponent);
  const [first = written] =
    /[+(]?(?:\d[^\d\r\n]{0,3}){6}[^a-z/\\,;&|+\r\n]*(?:[,;]+(?:ext=)?\d{1,5}$)?/i.exec(written) ??
    [];
  const number = first
    .replace(/[^\d)*#]+$/, '')
    // A number with its country code may have got a second one, and none has a zero behind it.
    .replace(/^\+91[ -]*(\(?)(?:(?:\+|00)?91|0)(?=(?:[^\d,;]*\d){10}(?:\D|$))/, '+91$1')
    // Blanks stand within numbers and between them: none has ten digits and six more.
    .replace(/^(\D*(?:91\D*)?0?(?:\D*\d){10})\D(?=(?:[^\d,;]*\d){6}).*/, '$1');
  return scheme ? scheme + number : address;
};
