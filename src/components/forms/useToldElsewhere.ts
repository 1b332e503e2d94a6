import {useEffect, useEffectEvent} from 'react';

import {useIsInFront} from '@/components/states/useIsInFront';
import type {Explanation} from '@/lib/failureText';
import {showToast} from '@/platform/toast';

/**
 * Tells in a toast why something was not sent to whoever has gone on to another page meanwhile. `notSent`
 * says what it was; where that can't be said, the `heading` of its page does.
 */
export const useToldElsewhere = (
  refusal: Explanation | undefined,
  notSent?: string,
  heading?: string,
) => {
  const isInFront = useIsInFront();
  const tell = useEffectEvent(({kind, text}: Explanation) => {
    if (!isInFront) {
      const failed = kind === 'unsure' ? undefined : notSent;
      const what = failed ?? (heading && `${heading}:`);
      showToast({text: [what, text].filter(Boolean).join(' '), kind: 'danger'});
    }
  });
  useEffect(() => {
    if (refusal) {
      tell(refusal);
    }
  }, [refusal]);
};
