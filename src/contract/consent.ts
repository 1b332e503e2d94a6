import {choice} from './common';
import {asSent, id, list, record, reply, text, type Of} from './kinds';

/** A declaration that a parent accepts or rejects, once. */
export const consentFormRecord = record(
  {
    declaration_subject: text,
    /** plain text with line breaks; an acceptance sends it back as it came */
    declaration_detail_wh: id,
    /** "DD-MM-YYYY" */
    creationdate: text,
    /** 1 until it is answered, then 2 for an accepted and 3 for a rejected one */
    statusid: id,
    /** "Accept" and "Reject" for answered ones */
    status_name: text,
    /** the school's own; an answer sends them back */
    remarks: asSent(),
  },
  {id},
);
export interface ConsentFormRecord extends Of<typeof consentFormRecord> {}

export const consentFormsReply = reply(
  record({consent_array: list(consentFormRecord), status_array: list(choice)}),
);

/** The code that went to the student's phone, as digits. */
export const consentCodeReply = reply(record({otp: id}));
