import axios, {type AxiosError} from 'axios';
import {Platform} from 'react-native';

import type {ApiReply} from '@/contract/common';
import {appendFile, type FileToSend} from '@/platform/formFile';
import {smaller, smallest, type Smallness} from '@/platform/smallPicture';

import {clientOfSession, sessionContext} from './apiClient';
import {joined, RequestFailure, withQuery, type Context, type Query} from './createClient';
import {untilItStalls, type Transfer} from './untilItStalls';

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

/** The same list when none can be made smaller. */
const withSmallerPictures = async (parts: readonly FormPart[], smallness: Smallness) => {
  const {smallerPicture} = await import('@/platform/smallerPicture');
  const shrunk: FormPart[] = [];
  // One after the other: a phone's memory holds few whole pictures.
  for (const part of parts) {
    const [name, value] = part;
    const file =
      typeof value === 'object' && value.uri ? await smallerPicture(value, smallness) : value;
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
  steps: readonly Smallness[],
): Promise<Reply> => {
  try {
    return await send(await formOf(parts));
  } catch (error) {
    if (!(error instanceof RequestFailure && error.status === 413)) {
      throw error;
    }
    for (const [index, step] of steps.entries()) {
      const shrunk = await withSmallerPictures(parts, step);
      if (shrunk !== parts) {
        return sendParts(shrunk, send, steps.slice(index + 1));
      }
    }
    throw error;
  }
};

const stepsOf = (parts: readonly FormPart[], {isDivisible}: Sending) => {
  const files = parts.filter(([, value]) => typeof value === 'object');
  return isDivisible && files.length > 1 ? [smaller] : [smaller, smallest];
};

/**
 * A multipart upload. The server counts on the parts' names and on their order: they go as listed.
 * With a `session` it goes out in its name, whoever is signed in by now.
 */
export const uploadForm = async <Reply = ApiReply>(
  path: string,
  parts: readonly FormPart[],
  {session = sessionContext(), ...sending}: Sending & {session?: Context} = {},
) => {
  const client = clientOfSession(session);
  const send = (form?: FormData) => client.post<Reply>(path, form, sending.query, sending);
  return sendParts(parts, send, stepsOf(parts, sending));
};

/**
 * A multipart upload whose refusal, also by a 401, leaves the session as it is. An empty answer is
 * undefined, neither yes nor no.
 */
export const transferForm = async <Reply = ApiReply>(
  path: string,
  parts: readonly FormPart[],
  sending: Sending = {},
) => {
  const {domain, token} = sessionContext();
  const send = async (form?: FormData) => {
    const {stop, ...limit} = untilItStalls(sending);
    try {
      const {data} = await axios.post<Reply | undefined>(
        withQuery(joined(domain, path), sending.query),
        form,
        {
          ...limit,
          headers: {
            Authorization: `Bearer ${token}`,
            ...(form && Platform.OS !== 'web' && {'Content-Type': 'multipart/form-data'}),
          },
          responseType: 'json',
        },
      );
      if (data && typeof data === 'string') {
        // A maintenance page or a network's own sign-in page: the school has not answered.
        throw new TypeError('not JSON');
      }
      return data || undefined;
    } catch (error) {
      // The client's own error carries the request with its token.
      const reply = (error as AxiosError<ApiReply>).response;
      throw new RequestFailure('POST', path, reply?.status, reply?.data);
    } finally {
      stop();
    }
  };
  return sendParts(parts, send, stepsOf(parts, sending));
};
