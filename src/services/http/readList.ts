import type {ApiReply} from '@/contract/common';

import {apiClient} from './apiClient';
import {RequestFailure, type Query} from './createClient';

/** A GET whose refused answer (`success: false`) is a failure: it must not pass for "nothing there". */
export const readList = async <Reply extends ApiReply>(path: string, query?: Query) => {
  const reply = await apiClient.get<Reply>(path, {query});
  if (reply.success === false) {
    throw new RequestFailure('GET', path, 200, reply);
  }
  return reply;
};
