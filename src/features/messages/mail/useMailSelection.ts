import {useEffect, useState} from 'react';

import type {MailRecord} from '@/contract/messages';
import {useAppDispatch, useAppSelector} from '@/Store/hooks';

import {mailKey} from './mailFilter';
import type {Mailbox} from './mailboxes';
import {slices} from './useMailLists';

/** The mails of the inbox that the user has marked. It lasts until none is left, or the mailbox closes. */
export const useMailSelection = (slice: Mailbox['slice']) => {
  const dispatch = useAppDispatch();
  const isSelecting = useAppSelector(state => state[slice].isInSelectMode);
  const [marked, setMarked] = useState<readonly string[]>([]);
  const select = (keys: readonly string[]) => {
    setMarked(keys);
    dispatch(slices[slice].actions.setIsInSelectMode(keys.length > 0));
  };
  useEffect(() => {
    const leave = () => void dispatch(slices[slice].actions.setIsInSelectMode(false));
    leave();
    return leave;
  }, [dispatch, slice]);
  return {
    isSelecting,
    isMarked: (record: MailRecord) => marked.includes(mailKey(record)),
    mark: (record: MailRecord) => {
      const key = mailKey(record);
      select(marked.includes(key) ? marked.filter(each => each !== key) : [...marked, key]);
    },
    end: () => select([]),
  };
};
