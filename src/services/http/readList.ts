import type {ApiReply} from '@/contract/common';

import {apiClient} from './apiClient';
import {RequestFailure, type Query} from './createClient';

/** A refused answer (`success: false`) is a failure: it must not pass for "nothing there". */
const accepted = <Reply extends ApiReply>(reply: Reply, method: string, path: string) => {
  if (reply.success === false) {
    throw new RequestFailure(method, path, 200, reply);
  }
  return reply;
};

/** A GET for a list, which fails when it is refused. */
export const readList = async <Reply extends ApiReply>(path: string, query?: Query) =>
  accepted(await apiClient.get<Reply>(path, {query}), 'GET', path);

/** The same by POST. */
export const askList = async <Reply extends ApiReply>(path: string, body?: unknown) =>
  accepted(await apiClient.ask<Reply>(path, body), 'POST', path);
