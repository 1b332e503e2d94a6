import type {AnyKind} from '@/contract/kinds';
import {appendFile, isThere, type FileToSend} from '@/platform/formFile';
import {smallerPicture} from '@/platform/smallerPicture';
import {steps, type Smallness} from '@/platform/smallPicture';

import {clientOfSession, sessionContext} from './apiClient';
import {createClient, RequestFailure, type Client, type Context, type Query} from './createClient';
import type {Transfer} from './untilItStalls';

export type FormPart = readonly [name: string, value: string | number | FileToSend];

/** One part of the same name for each file. */
export const fileParts = (name: string, files: readonly FileToSend[]) =>
  files.map((file): FormPart => [name, file]);

type Sending = Transfer & {
  /** what the server reads from the address, encoded on the way */
  query?: Query;
  /** one that stays too large goes file by file: several pictures get smaller only once */
  isDivisible?: boolean;
};

/** None when there is nothing to attach: Android sends no form without parts. */
const formOf = async (parts: readonly FormPart[]) => {
  if (!parts.length) {
    return undefined;
  }
  const form = new FormData();
  for (const [name, value] of parts) {
    if (typeof value === 'object') {
      await appendFile(form, name, value);
    } else {
      form.append(name, String(value));
    }
  }
  return form;
};

/** What pictures became, by their address, name and new size: a form that goes out again sends the same. */
const made = new Map<string, FileToSend>();
/** the shorter side of each of these */
const sides = new WeakMap<FileToSend, number>();

const smallerFile = async (file: FileToSend, smallness: Smallness) => {
  const {shorterSide} = smallness;
  if ((sides.get(file) ?? Infinity) <= shorterSide) {
    return file;
  }
  const key = [shorterSide, file.name, file.uri].join(' ');
  const known = made.get(key);
  if (known?.uri && (await isThere(known.uri).catch(() => false))) {
    return known;
  }
  const small = await smallerPicture(file, smallness);
  if (small !== file) {
    made.set(key, small);
    sides.set(small, shorterSide);
  }
  return small;
};

/** The same list when none can be made smaller. */
const withSmallerPictures = async (
  parts: readonly FormPart[],
  smallness: Smallness,
  isMeant: (uri: string) => boolean = Boolean,
) => {
  const shrunk: FormPart[] = [];
  // One after the other: a phone's memory holds few whole pictures.
  for (const part of parts) {
    const [name, value] = part;
    const file =
      typeof value === 'object' && isMeant(value.uri ?? '')
        ? await smallerFile(value, smallness)
        : value;
    shrunk.push(file === value ? part : [name, file]);
  }
  return shrunk.every((part, index) => part === parts[index]) ? parts : shrunk;
};

/**
 * Many web servers take less than a camera's photo, and less than a few smaller ones: then the pictures
 * go once more, made smaller each time.
 */
const sendParts = async <Reply>(
  parts: readonly FormPart[],
  send: (form?: FormData) => Promise<Reply>,
  left: readonly Smallness[],
): Promise<Reply> => {
  try {
    return await send(await formOf(parts));
  } catch (error) {
    if (!(error instanceof RequestFailure && error.status === 413)) {
      throw error;
    }
    for (const [index, step] of left.entries()) {
      const shrunk = await withSmallerPictures(parts, step);
      if (shrunk !== parts) {
        return sendParts(shrunk, send, left.slice(index + 1));
      }
    }
    throw error;
  }
};

/** The school's own files have passed its limit before: they need not be fetched to be measured. */
const isOnPhone = (uri: string) => uri !== '' && !/^https?:/i.test(uri);

/**
 * Many schools' servers drop a file of more than 2 MB without a word and take the rest of the form, so no
 * larger picture goes out where it can be helped.
 */
const withinUsualLimit = async (parts: readonly FormPart[]) => {
  let ready = parts;
  for (const step of steps) {
    ready = await withSmallerPictures(ready, {...step, largeFile: 1_900_000}, isOnPhone);
  }
  return ready;
};

const stepsOf = (parts: readonly FormPart[], {isDivisible}: Sending) => {
  const files = parts.filter(([, value]) => typeof value === 'object');
  return isDivisible && files.length > 1 ? steps.slice(0, 1) : steps;
};

const sendBy = async <K extends AnyKind>(
  client: Client,
  path: string,
  kind: K,
  parts: readonly FormPart[],
  sending: Sending,
) =>
  sendParts(
    await withinUsualLimit(parts),
    form => client.post(path, kind, form, sending.query, sending),
    stepsOf(parts, sending),
  );

/**
 * A multipart upload. The server counts on the parts' names and on their order: they go as listed.
 * With a `session` it goes out in its name, whoever is signed in by now.
 */
export const uploadForm = async <K extends AnyKind>(
  path: string,
  kind: K,
  parts: readonly FormPart[],
  {session = sessionContext(), ...sending}: Sending & {session?: Context} = {},
) => sendBy(clientOfSession(session), path, kind, parts, sending);

/** The same without the usual headers. A refusal, also by a 401, leaves the session as it is. */
export const transferForm = async <K extends AnyKind>(
  path: string,
  kind: K,
  parts: readonly FormPart[],
  sending: Sending = {},
) => {
  const session = sessionContext();
  const client = createClient(
    () => session,
    undefined,
    () => ({}),
  );
  return sendBy(client, path, kind, parts, sending);
};
