import type {Shared} from './share';
import {openFile} from './transfer';

const filesOf = async (url: string) => {
  const content = await (await fetch(url)).blob();
  return [new File([content], `file.${content.type.split('/')[1] ?? 'txt'}`, {type: content.type})];
};

/** A browser without a share sheet shows the file. */
export const openShareSheet = async ({title, message, url}: Shared) => {
  const data: ShareData = {title, text: message, ...(url && {files: await filesOf(url)})};
  if (navigator.canShare?.(data)) {
    await navigator.share(data);
  } else if (url) {
    await openFile(url, title);
  } else {
    throw new Error('This browser shares nothing');
  }
};
