import {slice} from '../slice';
import {mail, mailOperations} from './mail';

/** The school's mailbox, which its staff reads. */
export const schoolMails = slice('schoolmail', mail.initial, mailOperations);
