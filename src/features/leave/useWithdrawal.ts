import {useSending} from '@/components/forms/useSending';
import {isGone} from '@/components/states/isGone';
import type {ApiReply, Id} from '@/contract/common';

type Options = {
  send: (id: Id) => Promise<ApiReply | undefined>;
  /** asks for the school's list of requests */
  load: Parameters<typeof isGone>[1];
  /** takes the request out of the list on the phone */
  drop: (id: Id) => void;
  /** loads that list anew, whatever the school has said */
  reload: () => void;
  onRefused?: (reason: string) => void;
};

/** Takes back a request for leave: with the school's yes, also one that got lost, it is gone. */
export const useWithdrawal = ({send, load, drop, reload, onRefused}: Options) =>
  useSending(
    async (id: Id) => {
      try {
        const reply = await send(id);
        if (reply?.success !== false) {
          drop(id);
        }
        return reply;
      } catch (failure) {
        if (!(await isGone(id, load))) {
          throw failure;
        }
        drop(id);
        return undefined;
      } finally {
        reload();
      }
    },
    {onRefused},
  );
