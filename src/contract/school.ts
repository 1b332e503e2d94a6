import {id, list, record, reply, text, truthy, type Of} from './kinds';

/** A school, or one branch of a group. `domain` is the base address of its server. */
export const schoolRecord = record(
  {
    schoollogoimageuniversalurl: text,
    school_detail: record({school_name: text, address: text}),
    google_enabled: truthy,
    microsoft_enabled: truthy,
    microsoft_enabled_android: truthy,
    microsoft_enabled_ios: truthy,
    microsoftandroidclientid: text,
    microsoftiosclientid: text,
  },
  {id, domain: text},
);
export interface SchoolRecord extends Of<typeof schoolRecord> {}

export const lookupReply = reply(record({domains: list(schoolRecord)}));
export interface LookupReply extends Of<typeof lookupReply> {}
