import {overHttps} from '@/lib/requestAddress';

import {saveAs} from './transfer.web';

/** A browser keeps no photo roll: pictures go to its downloads. */
export const saveToPhotos = async (address: string) => {
  const reply = await fetch(overHttps(address), {credentials: 'omit'});
  if (!reply.ok) {
    throw new Error(`Picture refused: ${reply.status}`);
  }
  saveAs('picture', URL.createObjectURL(await reply.blob()));
};
