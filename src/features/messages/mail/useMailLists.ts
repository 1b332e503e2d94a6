import {usePolling} from '@/components/states/usePolling';
import {useReturn} from '@/components/states/useReturn';
import {useStoredList} from '@/components/states/useStoredList';
import {mail} from '@/Store/slices/mail';

import type {Box, Mailbox} from './mailboxes';

const setters = {inbox: mail.actions.setInbox, outbox: mail.actions.setOutbox};

const useMailList = (fetch: Mailbox['fetch'], box: Box) =>
  useStoredList({
    request: fetch[box],
    rowsOf: mails => mails,
    stored: state => state.mail[box],
    store: setters[box],
  });

/**
 * Keeps the stored lists of a mailbox fresh while it stands, also under other screens. Only what the
 * user asked for shows as busy.
 */
export const useMailLists = ({fetch, polled}: Mailbox, shown: Box) => {
  const lists = {inbox: useMailList(fetch, 'inbox'), outbox: useMailList(fetch, 'outbox')};
  // A list that the user waits for is not asked for again: on a slow network it would never arrive.
  const refresh = (...boxes: readonly Box[]) =>
    Promise.all(
      boxes.filter(box => !lists[box].busy).map(box => lists[box].reload({isQuiet: true})),
    );
  usePolling(() => refresh(...polled), 15_000);
  useReturn(() => void refresh(shown));
  return {lists, refresh};
};
