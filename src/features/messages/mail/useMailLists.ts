import {useStore} from 'react-redux';

import {useLoad} from '@/components/states/useLoad';
import {usePolling} from '@/components/states/usePolling';
import {useReturn} from '@/components/states/useReturn';
import type {MailRecord} from '@/contract/messages';
import type {RootState} from '@/Store/reducer';
import {mail} from '@/Store/slices/mail';

import {isSame} from './isSame';
import type {Box, Mailbox} from './mailboxes';

const setters = {inbox: mail.actions.setInbox, outbox: mail.actions.setOutbox};

/**
 * Keeps the stored lists of a mailbox fresh while it stands, also under other screens. Only what the
 * user asked for shows as busy.
 */
export const useMailLists = ({fetch, polled}: Mailbox, shown: Box) => {
  const {dispatch, getState} = useStore<RootState>();
  const keep = (box: Box) => (mails: MailRecord[]) => {
    // Most rounds bring nothing new: the rows are then not drawn and the phone not written again.
    if (!isSame(mails, getState().mail[box])) {
      dispatch(setters[box](mails));
    }
  };
  const loads = {
    inbox: useLoad(fetch.inbox, [], keep('inbox')),
    outbox: useLoad(fetch.outbox, [], keep('outbox')),
  };
  // A list that the user waits for is not asked for again: on a slow network it would never arrive.
  const refresh = (...lists: readonly Box[]) =>
    Promise.all(
      lists.filter(box => !loads[box].busy).map(box => loads[box].reload({isQuiet: true})),
    );
  usePolling(() => refresh(...polled), 15_000);
  useReturn(() => void refresh(shown));

  const {busy, failure, reload} = loads[shown];
  return {load: {busy, failure, reload}, refresh};
};
