import {ShowAlert} from '@/components/popups/ShowAlert';
import {staysInFront} from '@/components/states/staysInFront';
import {typeOfName} from '@/lib/typeOfName';
import {showMessage} from '@/platform/toast';

import {downloadFile} from './downloadFile';

/** The ending of an address's file, in letters and digits: neither of its query nor of its server. */
export const endingOf = (url: string) =>
  /^[a-z]+:\/\/[^/?#]+\/[^?#]*?\.([a-z0-9]+)(?:[?#]|$)/i.exec(url)?.[1];

/** What most likely lies at an address. */
export const typeOfAddress = (url: string) => typeOfName(`.${endingOf(url)}`);

/** Saves a file under a name of its own, with its address's ending, and says so: no alert covers another page. */
export const downloadFiles = async (url: string, kind: 'Image' | 'File' = 'Image') => {
  const isAwaited = staysInFront();
  const ending = endingOf(url);
  await downloadFile(`${kind.toLowerCase()}_${Date.now()}${ending ? `.${ending}` : ''}`, url);
  (isAwaited() ? ShowAlert : showMessage)(`${kind} Downloaded Successfully.`);
};
