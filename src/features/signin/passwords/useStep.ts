import {useSending} from '@/components/forms/useSending';
import type {ApiReply} from '@/contract/common';
import {showDialog} from '@/platform/alert';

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
  useSending(ask, {
    isSent: reply => reply?.message === agreed,
    refusal,
    onSent: reply => reply && onSent(reply),
    onRefused: message => showDialog({message}),
  });
