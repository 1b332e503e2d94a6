import {useSending} from '@/components/forms/useSending';
import type {ApiReply, Id} from '@/contract/common';
import {deleteOnce} from '@/lib/deleteOnce';

type Options = {
  send: (id: Id) => Promise<ApiReply | undefined>;
  /** asks for the school's list of requests */
  load: Parameters<typeof deleteOnce>[2];
  /** takes the request out of the list on the phone */
  drop: (id: Id) => void;
  /** loads that list anew, whatever the school has said */
  reload: () => void;
  onRefused?: (reason: string) => void;
};

/** Takes back a request for leave: with the school's yes it leaves the list. */
export const useWithdrawal = ({send, load, drop, reload, onRefused}: Options) =>
  useSending(
    async (id: Id) => {
      try {
        const reply = await deleteOnce(id, send, load);
        if (reply?.success !== false) {
          drop(id);
        }
        return reply;
      } finally {
        reload();
      }
    },
    {onRefused},
  );
