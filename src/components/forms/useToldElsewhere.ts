import {useEffect, useEffectEvent} from 'react';

import {useIsInFront} from '@/components/states/useIsInFront';
import {showToast} from '@/platform/toast';

import {unsure} from './useSendOnce';

/**
 * Tells in a toast why something was not sent to whoever has gone on to another page meanwhile. `notSent`
 * says what it was; where that can't be said, the `heading` of its page does.
 */
export const useToldElsewhere = (refusal: string, notSent?: string, heading?: string) => {
  const isInFront = useIsInFront();
  const tell = useEffectEvent(() => {
    if (!isInFront) {
      const failed = unsure.includes(refusal) ? undefined : notSent;
      const what = failed ?? (heading && `${heading}:`);
      showToast({text: [what, refusal].filter(Boolean).join(' '), kind: 'danger'});
    }
  });
  useEffect(() => {
    if (refusal) {
      tell();
    }
  }, [refusal]);
};
