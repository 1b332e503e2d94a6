import {Unconfirmed} from '@/components/forms/settling';
import type {ApiReply} from '@/contract/common';

export const notConfirmed = 'The school gave no answer. Please save it again.';

/** Some schools answer a save with nothing: then `isHeld` looks whether they have it. */
export const confirmed = async (
  reply: ApiReply | undefined,
  isHeld: () => Promise<boolean>,
): Promise<ApiReply> => {
  if (!reply && !(await isHeld().catch(() => false))) {
    throw new Unconfirmed(notConfirmed);
  }
  return reply ?? {};
};
