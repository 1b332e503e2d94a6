/** Schools and teachers write web addresses as they see them in a browser's bar, without their beginning. */
export const wholeAddress = (written = '') => {
  const address = String(written).trim();
  return /^([\w-]+\.)+[a-z]{2,}(:\d+)?([/?#]|$)/i.test(address) ? `https://${address}` : address;
};
