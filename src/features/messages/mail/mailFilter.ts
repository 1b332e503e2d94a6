import type {MailRecord} from '@/contract/messages';

/** What the inbox shows: everything, or only mails of one state. */
export type MailFilter = '' | 'Read' | 'Un-Read';

const isUnread = ({status}: MailRecord) => status === 'Un-Read';

export const filterInbox = (mails: readonly MailRecord[], filter: MailFilter) =>
  filter ? mails.filter(mail => isUnread(mail) === (filter === 'Un-Read')) : mails;

export const getUnreadMailsLength = (mails: readonly MailRecord[]) => mails.filter(isUnread).length;

/** The number beside "Inbox": what a filter has found, else the unread mails. */
export const inboxCount = (mails: readonly MailRecord[], filter: MailFilter) =>
  (filter && filterInbox(mails, filter).length) || getUnreadMailsLength(mails);

/** What tells one mail of a list from the others: staff know a mail by the ids of its thread. */
export const mailKey = (mail: MailRecord) =>
  [mail.id, mail.communicationid, mail.communicationteacherid, mail.communicationstudentid].join();
