/** A file's name may hold a "#", which would end its address: "Fee Chart #2.pdf", unlike "Chart.pdf#page=2". */
export const withWholeName = (address: string) =>
  /\.[a-z]\w{1,4}(\?[^#]*)?#[^.#]*$/i.test(address) ? address : address.replaceAll('#', '%23');

/** Servers leave blanks and brackets in the addresses of files; Android's network refuses such an address. */
export const requestAddress = (address: string) =>
  encodeURI(withWholeName(address)).replace(/%25(?=[0-9a-f]{2})/gi, '%');
