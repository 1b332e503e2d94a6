import type {ApiReply, Choice, Id} from './common';

/** A declaration that a parent accepts or rejects, once. */
export type ConsentFormRecord = {
  id: Id;
  declaration_subject?: string;
  /** plain text with line breaks */
  declaration_detail_wh?: string;
  /** "DD-MM-YYYY" */
  creationdate?: string;
  /** 1 until it is answered, then 2 for an accepted and 3 for a rejected one */
  statusid?: Id;
  /** "Accept" and "Reject" for answered ones */
  status_name?: string;
  /** the school's own; an answer sends them back */
  remarks?: string;
};

export type ConsentFormsReply = ApiReply<{
  consent_array?: ConsentFormRecord[];
  status_array?: Choice[];
}>;

/** The code that went to the student's phone, as digits. */
export type ConsentCodeReply = ApiReply<{otp?: Id}>;
