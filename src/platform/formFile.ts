import {File} from 'expo-file-system';

import {UnreadableFile} from '@/lib/unreadableFile';

/**
 * A file of the phone as it goes into a form: its address, its name and its MIME type. Without an
 * address only the name goes out, over nothing: some forms say so that there is no new file.
 */
export type FileToSend = {uri?: string; name: string; type?: string};

/** Android refuses a whole form for one file without a type. */
export const anyType = 'application/octet-stream';

/** Whether a picked file is still there. A request for it would miss names with a blank on Android. */
export const isThere = async (uri: string) => new File(uri).exists;

type Part = {name?: string; fieldName: string; headers: Record<string, string>};
type PhoneForm = FormData & {getParts: () => Part[]};

/** React Native writes "My%20photo.jpg", and everybody would read that: the name goes as a browser sends it. */
const keepNames = (form: PhoneForm) => {
  const parts = form.getParts.bind(form);
  form.getParts = () =>
    parts().map(part => {
      const name = part.name?.replace(/["\r\n]/g, encodeURIComponent);
      const disposition = `form-data; name="${part.fieldName}"; filename="${name}"`;
      return name === undefined
        ? part
        : {...part, headers: {...part.headers, 'content-disposition': disposition}};
    });
};

let fetched = 0;

/**
 * The phone's network layer would send whatever stands at an address, also the page of a missing file. One
 * that the phone has deleted since reads there as a broken connection.
 */
export const onPhone = async (uri: string, name: string) => {
  if (!/^https?:/i.test(uri)) {
    if (/^file:/i.test(uri) && !(await isThere(uri))) {
      throw new UnreadableFile(name);
    }
    return uri;
  }
  const {fetchFile} = await import('./transfer');
  // Two files of a form may have the same name.
  return fetchFile(`sent-${Date.now()}-${++fetched}`, uri).catch(() => {
    throw new UnreadableFile(name);
  });
};

/** The phone's network layer reads the file itself when the form is sent; a stored one is fetched first. */
export const appendFile = async (form: FormData, part: string, {uri, name, type}: FileToSend) => {
  // A file without an address would fail on the phone; an empty text may carry a file's name.
  const file = uri
    ? {uri: await onPhone(uri, name), name, type: type || anyType}
    : {string: '', name};
  form.append(part, file as unknown as Blob);
  keepNames(form as PhoneForm);
};
