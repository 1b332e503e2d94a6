import {anything, id, list, record, reply, text, yes, type Kind, type Of} from './kinds';
import {readIfJson} from './readJsonText';

/** Ids arrive as numbers or as text. */
export type Id = Of<typeof id>;

/** A setting of the server, as it may send one. */
export type Switch = boolean | number | string | null;

/** The body of every reply; `data` holds what the operation delivers. */
export type ApiReply<Data = unknown> = {
  data?: Data;
  message?: string;
  success?: boolean;
  token?: string;
};

/** The reply to whatever only saves or starts something. */
export const plainReply = reply(anything);

/** An entry of the server's many choice lists. */
export const choice = record({}, {id, name: text});
export interface Choice extends Of<typeof choice> {}

/** Words or an address; some servers write 0 where there is none. */
export const nonZeroText: Kind<string> = value => (String(value) === '0' ? undefined : text(value));

/** Several ids or names in one text, parted by ","; some servers send a list of them. */
export const joined = <Value extends string | number>(kind: Kind<Value>): Kind<Value | string> => {
  const several = list(kind);
  return value => (typeof value === 'object' && value ? several(value)?.join(',') : kind(value));
};

/** A school year of the student; the current one is `active`. */
export const academicSession = record({active: yes}, {id, name: text});
export interface AcademicSession extends Of<typeof academicSession> {}

/** A stored file as the server lists it. */
const serverAttachment = record({
  filename: text,
  servingUrl: text,
  cloud_front_serving_url: text,
  content_type: text,
});
export interface ServerAttachment extends Of<typeof serverAttachment> {}

const isFile = (value: unknown) =>
  typeof value === 'object' &&
  value !== null &&
  Object.keys(serverAttachment.fields).some(name => name in value);

/** Stored files as a list, also where a server sends one alone, or the JSON text of either. */
export const fileList = (file: Kind<ServerAttachment, unknown> = serverAttachment) => {
  const files = list<Kind<ServerAttachment>>(value => file(readIfJson(value)));
  return (value => {
    const known = readIfJson(value);
    return files(isFile(known) ? [known] : known);
  }) as typeof files;
};

/** Files as a list, as one or as the JSON text of either: `readStoredFiles` reads them. */
export const storedFiles = anything as Kind<
  readonly ServerAttachment[] | ServerAttachment | string
>;

/** The JSON text of a stored file; some servers write the file itself in its place. */
export const fileText: Kind<string> = value =>
  typeof value === 'object' && value ? JSON.stringify(value) : text(value);
