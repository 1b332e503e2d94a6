import type {DownloadRecord} from '@/contract/media';

/** Only this opens as a page. */
export const isWebAddress = (address = '') => /^\s*https?:\/\/./i.test(address);

/** The staff search for the letters as they are typed; pupils whatever the case. */
export const isNamed = ({name, date}: DownloadRecord, text: string) =>
  [name, date].some(field => field?.includes(text));

/** What a resource's own page is given. */
export const detailParams = ({name, weburl, date, path, image_array}: DownloadRecord) => ({
  name,
  webUrl: weburl,
  date,
  dwonloadPath: path,
  ImageArray: image_array,
});
