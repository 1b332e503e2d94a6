/** A file's name may hold a "#", which would end its address: "Fee Chart #2.pdf", unlike "Chart.pdf#page=2". */
export const withWholeName = (address: string) =>
  /\.[a-z]\w{1,4}(\?[^#]*)?#[^.#]*$/i.test(address) ? address : address.replaceAll('#', '%23');

/**
 * What the app itself fetches, shows or plays: a release reaches servers by https only, and schools keep old
 * addresses. A server that has a port or no name answers by http alone. Packaged pictures are no text.
 */
export const overHttps = <Address>(address: Address) =>
  (typeof address === 'string'
    ? address.replace(/^http(?=:\/\/[^\s/?#:@]+\.[^\s\d/?#:@.][^\s/?#:@.]*([/?#]|$))/i, 'https')
    : address) as Address;

/** Servers leave blanks and brackets in the addresses of files; Android's network refuses such an address. */
export const requestAddress = (address: string) =>
  encodeURI(withWholeName(overHttps(address))).replace(/%25(?=[0-9a-f]{2})/gi, '%');
