import axios, {type AxiosError} from 'axios';
import {Platform} from 'react-native';

import type {ApiReply} from '@/contract/common';
import {appendFile, type FileToSend} from '@/platform/formFile';

import {apiClient, clientOfSession, sessionContext} from './apiClient';
import {joined, RequestFailure, withQuery, type Context, type Query} from './createClient';
import {untilItStalls, type Transfer} from './untilItStalls';

export type FormPart = readonly [name: string, value: string | number | FileToSend];

/** One part of the same name for each file. */
export const fileParts = (name: string, files: readonly FileToSend[]) =>
  files.map((file): FormPart => [name, file]);

/** `query` holds what the server reads from the address, encoded on the way. */
type Sending = Transfer & {query?: Query};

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

/**
 * A multipart upload. The server counts on the parts' names and on their order: they go as listed.
 * With a `session` it goes out in its name, whoever is signed in by now.
 */
export const uploadForm = async <Reply = ApiReply>(
  path: string,
  parts: readonly FormPart[],
  {query, session, ...transfer}: Sending & {session?: Context} = {},
) => {
  const client = session ? clientOfSession(session) : apiClient;
  return client.post<Reply>(path, await formOf(parts), query, transfer);
};

/** A multipart upload whose refusal, also by a 401, leaves the session as it is. */
export const transferForm = async <Reply = ApiReply>(
  path: string,
  parts: readonly FormPart[],
  {query, ...transfer}: Sending = {},
) => {
  const {domain, token} = sessionContext();
  const form = await formOf(parts);
  const {stop, ...limit} = untilItStalls(transfer);
  try {
    const {data} = await axios.post<Reply>(withQuery(joined(domain, path), query), form, {
      ...limit,
      headers: {
        Authorization: `Bearer ${token}`,
        ...(form && Platform.OS !== 'web' && {'Content-Type': 'multipart/form-data'}),
      },
      responseType: 'json',
    });
    if (data && typeof data === 'string') {
      // A maintenance page or a network's own sign-in page: the school has not answered.
      throw new TypeError('not JSON');
    }
    return data;
  } catch (error) {
    // The client's own error carries the request with its token.
    const reply = (error as AxiosError<ApiReply>).response;
    throw new RequestFailure('POST', path, reply?.status, reply?.data);
  } finally {
    stop();
  }
};
