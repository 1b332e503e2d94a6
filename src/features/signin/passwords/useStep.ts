import {useState} from 'react';

import {reasonOf} from '@/components/states/failureText';
import type {ApiReply} from '@/contract/common';
import {showAlert} from '@/platform/alert';

/** One step on the way to a new password: its reply when the server agrees, else a text for the user. */
export const useStep = () => {
  const [isBusy, setIsBusy] = useState(false);
  const attempt = async <Reply extends ApiReply>(
    request: Promise<Reply | undefined>,
    refusal: string,
    agreed = 'Successfully',
  ) => {
    setIsBusy(true);
    let message = refusal;
    let reply: Reply | undefined;
    try {
      reply = await request;
    } catch (failure) {
      message = reasonOf(failure, refusal);
    }
    setIsBusy(false);
    if (reply?.message === agreed) {
      return reply;
    }
    showAlert({message});
  };
  return {isBusy, attempt};
};
