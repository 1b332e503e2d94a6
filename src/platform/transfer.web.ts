import {requestAddress} from '@/lib/requestAddress';

import type {Late} from './transfer';

/** Only these are shown: a page or a drawing from elsewhere could run its scripts as this app. */
const shown = /^(application\/pdf|text\/plain|image\/(?!svg)|audio\/|video\/)/;

/** Puts a file of this page among the browser's downloads. */
export const saveAs = (name: string, address: string) =>
  Object.assign(document.createElement('a'), {href: address, download: name}).click();

/** A plain GET without the session token; resolves with the file's address in this page. */
export const saveToDownloads = async (name: string, url: string) => {
  const reply = await fetch(requestAddress(url), {credentials: 'omit'});
  if (!reply.ok) {
    throw new Error(`Download refused: ${reply.status}`);
  }
  const address = URL.createObjectURL(await reply.blob());
  saveAs(name, address);
  return address;
};

/** Shows a file in a tab of its own; what a browser cannot show goes to its downloads. */
export const openFile = async (
  address: string,
  name: string,
  isAwaited = () => true,
): Promise<Late | undefined> => {
  if (/^https?:/i.test(address)) {
    window.open(address, '_blank', 'noopener');
    return undefined;
  }
  if (!isAwaited()) {
    return {isInDownloads: true}; // where `saveToDownloads` has put it
  }
  const {type} = await (await fetch(address)).blob();
  if (shown.test(type)) {
    window.open(address, '_blank', 'noopener');
  } else {
    saveAs(name, address);
  }
  return undefined;
};
