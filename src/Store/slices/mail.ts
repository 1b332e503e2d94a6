/*
 * Holds the lists, the compose details and the busy flags of a mailbox. The reducers sit in an
 * object of their own, built over the field names of this state, so that a second slice can take
 * them over together with the initial state. Redux Toolkit puts the slice name before each action
 * type, so `mail/setInbox` and the same action of the other mailbox stay apart.
 */
import {createSlice} from '@reduxjs/toolkit';

import type {ComposeDetails, MailRecord} from '@/contract/messages';

import {operationsOf} from '../operations';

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

const initialState: MailState = {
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

const {set, data} = operationsOf(initialState);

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
};

export const mail = createSlice({name: 'mail', initialState, reducers: mailOperations});
