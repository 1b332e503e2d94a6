import {useState} from 'react';

import type {Explanation} from '@/lib/failureText';

/** Why something was not sent, until anything of it changes: a reason may not outlive its cause. */
export const useReason = (refusal: Explanation | undefined, entered: unknown) => {
  const [refused, setRefused] = useState({refusal, entered});
  if (refused.refusal !== refusal) {
    setRefused({refusal, entered});
  }
  return refused.entered === entered ? refusal : undefined;
};
