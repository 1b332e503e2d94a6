import type {ComposeDetails, MailRecord} from '@/contract/messages';

import {data, set, slice} from '../slice';

type MailState = {
  inbox: MailRecord[];
  isInboxLoading: boolean;
  outbox: MailRecord[];
  isOutboxLoading: boolean;
  starredMail: MailRecord[];
  isReplyLoading: boolean;
  isComposeLoading: boolean;
  details: ComposeDetails;
  isDetailsLoading: boolean;
  isInSelectMode: boolean;
};

const initial: MailState = {
  inbox: [],
  isInboxLoading: false,
  outbox: [],
  isOutboxLoading: false,
  starredMail: [],
  isReplyLoading: false,
  isComposeLoading: false,
  details: {},
  isDetailsLoading: false,
  isInSelectMode: false,
};

/** The school's mailbox has the same. */
export const mailOperations = {
  setInbox: data('inbox', 'isInboxLoading'),
  setInboxLoading: set('isInboxLoading'),
  setOutbox: data('outbox', 'isOutboxLoading'),
  setOutboxLoading: set('isOutboxLoading'),
  setStarredMail: set('starredMail'),
  setIsReplyLoading: set('isReplyLoading'),
  setIsComposeLoading: set('isComposeLoading'),
  setComposeDetails: data('details', 'isDetailsLoading'),
  setIsDetailsLoading: set('isDetailsLoading'),
  setIsInSelectMode: set('isInSelectMode'),
} as const;

export const mail = slice('mail', initial, mailOperations);
