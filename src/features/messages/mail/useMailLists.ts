import {usePolling} from '@/components/states/usePolling';
import {useReturn} from '@/components/states/useReturn';
import {useStoredList} from '@/components/states/useStoredList';
import {mail} from '@/Store/slices/mail';
import {schoolMails} from '@/Store/slices/schoolMails';

import type {Box, Mailbox} from './mailboxes';

export const slices = {mail, schoolMails};
const setters = {inbox: 'setInbox', outbox: 'setOutbox'} as const;

const useMailList = ({fetch, slice}: Mailbox, box: Box) =>
  useStoredList({
    request: fetch[box],
    rowsOf: (mails = []) => mails,
    stored: state => state[slice][box],
    store: slices[slice].actions[setters[box]],
  });

/**
 * Keeps the stored lists of a mailbox fresh while it stands, also under other screens. Only what the
 * user asked for shows as busy.
 */
export const useMailLists = (mailbox: Mailbox, shown: Box) => {
  const lists = {inbox: useMailList(mailbox, 'inbox'), outbox: useMailList(mailbox, 'outbox')};
  // A list that the user waits for is not asked for again: on a slow network it would never arrive.
  const refresh = (...boxes: readonly Box[]) =>
    Promise.all(
      boxes.filter(box => !lists[box].busy).map(box => lists[box].reload({isQuiet: true})),
    );
  usePolling(() => refresh(...mailbox.polled), 15_000);
  useReturn(wasSent => {
    // Nobody should miss what they have just sent: its list shows that it is being loaded.
    if (wasSent) {
      void lists.outbox.reload();
    }
    if (!wasSent || shown !== 'outbox') {
      void refresh(shown);
    }
  });
  return {lists, refresh};
};
