import {anything, id, number, record, reply, text, type Kind, type Of} from './kinds';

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

/** A school year of the student; the current one has `active` 1. */
export const academicSession = record({active: number}, {id, name: text});
export interface AcademicSession extends Of<typeof academicSession> {}

/** A stored file as the server lists it. */
export const serverAttachment = record({
  filename: text,
  servingUrl: text,
  cloud_front_serving_url: text,
  content_type: text,
});
export interface ServerAttachment extends Of<typeof serverAttachment> {}

/** Files as a list, as one or as the JSON text of either: `readStoredFiles` reads them. */
export const storedFiles = anything as Kind<
  readonly ServerAttachment[] | ServerAttachment | string
>;

/** The JSON text of a stored file; some servers write the file itself in its place. */
export const fileText: Kind<string> = value =>
  typeof value === 'object' && value ? JSON.stringify(value) : text(value);
