/** Servers leave blanks and brackets in the addresses of files; Android's network refuses such an address. */
export const requestAddress = (address: string) =>
  encodeURI(address).replace(/%25(?=[0-9a-f]{2})/gi, '%');
