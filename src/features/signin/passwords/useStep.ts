import {useSending} from '@/components/forms/useSending';
import {NotSent} from '@/components/states/failureText';
import type {ApiReply} from '@/contract/common';
import {showAlert} from '@/platform/alert';

type Options<Reply> = {
  /** what the user reads when the server does not agree */
  refusal: string;
  /** the message that means yes */
  agreed?: string;
  onSent: (reply: Reply) => void;
};

/** One step on the way to a new password. */
export const useStep = <Args extends unknown[], Reply extends ApiReply>(
  ask: (...args: Args) => Promise<Reply | undefined>,
  {refusal, agreed = 'Successfully', onSent}: Options<Reply>,
) =>
  useSending(
    async (...args: Args) => {
      const reply = await ask(...args);
      if (reply?.message !== agreed) {
        throw new NotSent(refusal);
      }
      return reply;
    },
    {refusal, onSent, onRefused: message => showAlert({message})},
  );
