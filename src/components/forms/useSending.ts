import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {useIsInFront} from '@/components/states/useIsInFront';
import {useTellBelow} from '@/components/states/useReturn';
import type {ApiReply} from '@/contract/common';
import {explain, NotSent, wentWrong, type Explanation, type FailureKind} from '@/lib/failureText';
import {isOnline} from '@/platform/network';

import {leavesDoubt} from './settling';

/** `isMoot`: the school has surely changed nothing, so the page beneath is still up to date. */
type Outcome<Reply> = {reply: Reply} | {failure: unknown; isMoot: boolean};

const saysNo = (reply: unknown) => (reply as ApiReply | undefined)?.success === false;

/** `isSent` where the server always answers: an empty answer is no yes either. */
export const saysYes = (reply: ApiReply | undefined) => reply !== undefined && !saysNo(reply);

const outcomeOf = async <Reply>(
  send: () => Promise<Reply>,
  isSent: (reply: Reply) => boolean,
): Promise<Outcome<Reply>> => {
  const wasOnline = isOnline();
  try {
    const reply = await send();
    const {message} = (reply ?? {}) as ApiReply;
    if (isSent(reply)) {
      return {reply};
    }
    const kind = reply ? 'refused' : 'fault';
    return {failure: new NotSent(message || wentWrong, kind), isMoot: Boolean(reply)};
  } catch (failure) {
    // What a page itself throws may follow from something that the school has changed.
    const mayMatter = failure instanceof NotSent || leavesDoubt(failure);
    return {failure, isMoot: !mayMatter || !(await wasOnline)};
  }
};

type Options<Reply> = {
  /** which answers mean yes: without it all but those with `success: false` */
  isSent?: (reply: Reply) => boolean;
  /**
   * Where the sent form leads: back, or to a list. Only for the user who still sees it; what has to
   * happen in any case belongs into `send`.
   */
  onSent?: (reply: Reply) => void;
  /** how long `done` is shown before that, in ms */
  confirmation?: number;
  /** what a refused request says, in place of the server's own words */
  refusal?: string;
  /** for a screen that tells the reason in an alert or a toast, in place of `refusal` */
  onRefused?: (text: string, kind: FailureKind) => void;
};

/** What a page needs to know of the sending of its form. */
export type Sending<Values> = {
  run: (values: Values) => unknown;
  busy: boolean;
  done: boolean;
  /** why the last one failed */
  refusal?: Explanation;
  /** what it does at the moment, in place of the page's own words */
  busyTitle?: string;
};

type Step<Reply> = {is: 'ready' | 'busy'; refusal?: Explanation} | {is: 'done'; reply: Reply};

type Send<Args extends unknown[], Reply> = (...args: Args) => Promise<Reply>;

/**
 * Sends what the user entered, one sending at a time. The sender gives the server's reply: a function, or
 * what `useAddOnce` gives.
 */
export const useSending = <Args extends unknown[], Reply>(
  sender: Send<Args, Reply> | {send: Send<Args, Reply>; busyTitle?: string},
  {
    isSent = reply => !saysNo(reply),
    onSent,
    confirmation = 0,
    refusal,
    onRefused,
  }: Options<Reply> = {},
) => {
  const {send, busyTitle} = typeof sender === 'function' ? {send: sender} : sender;
  const [step, setStep] = useState<Step<Reply>>({is: 'ready'});
  const isTaken = useRef(false);
  const tellBelow = useTellBelow();

  const run = async (...args: Args) => {
    if (isTaken.current) {
      return;
    }
    isTaken.current = true;
    setStep({is: 'busy'});
    const outcome = await outcomeOf(() => send(...args), isSent);
    if ('reply' in outcome || !outcome.isMoot) {
      tellBelow();
    }
    if ('reply' in outcome) {
      setStep({is: 'done', reply: outcome.reply});
      return;
    }
    isTaken.current = false;
    const reason = explain(outcome.failure, refusal);
    setStep({is: 'ready', refusal: onRefused ? undefined : reason});
    onRefused?.(reason.text, reason.kind);
  };

  const leave = useEffectEvent(() => {
    if (step.is === 'done') {
      isTaken.current = false;
      setStep({is: 'ready'});
      onSent?.(step.reply);
    }
  });
  const isSeen = useIsInFront() && step.is === 'done';
  useEffect(() => {
    if (isSeen) {
      const timer = setTimeout(() => leave(), confirmation);
      return () => clearTimeout(timer);
    }
  }, [isSeen, confirmation]);

  return {
    run,
    busy: step.is === 'busy',
    done: step.is === 'done',
    /** why the last one failed */
    refusal: step.is === 'done' ? undefined : step.refusal,
    busyTitle,
  };
};
