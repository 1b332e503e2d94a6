import type {ApiReply} from '@/contract/common';
import {NotSent} from '@/lib/failureText';
import {showToast} from '@/platform/toast';
import {store} from '@/Store/store';

const userChanged =
  'You changed the user while something was being sent. Please check whether your school has it.';

const ownerOf = () => store.getState().dashboard.dataOwner;

/**
 * Sends something that takes several steps. Once another child was chosen, `checkUser` throws, so that
 * nothing goes out in that child's name. The form has closed by then: a toast tells of the failure,
 * unless the user has signed out.
 */
export const asOneUser = async <Reply extends ApiReply | undefined>(
  send: (checkUser: () => void) => Promise<Reply>,
) => {
  const owner = ownerOf();
  let isChanged = false;
  const stopWatching = store.subscribe(() => {
    isChanged ||= ownerOf() !== owner;
  });
  const checkUser = () => {
    if (isChanged) {
      throw new NotSent(userChanged, 'unsure');
    }
  };
  let hasFailed = true;
  try {
    const reply = await send(checkUser);
    hasFailed = reply?.success === false;
    return reply;
  } finally {
    stopWatching();
    if (hasFailed && isChanged && ownerOf() !== null) {
      showToast({text: userChanged, kind: 'danger'});
    }
  }
};
