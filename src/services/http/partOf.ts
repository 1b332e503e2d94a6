import type {ApiReply} from '@/contract/common';

import {RequestFailure} from './createClient';

/** The part of an answer that a screen is about. Without it the school has not answered: nothing may read as 0. */
export const partOf = async <Reply extends ApiReply, Part extends object>(
  asked: Promise<Reply>,
  find: (reply: Reply) => Part | null | undefined,
): Promise<Part> => {
  const reply = await asked;
  const part = find(reply);
  if (!part) {
    throw new RequestFailure('An answer', 'without what was asked for', 200, reply);
  }
  return part;
};
