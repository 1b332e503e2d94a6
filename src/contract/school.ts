import type {ApiReply, Id, Switch} from './common';

/** A school, or one branch of a group. `domain` is the base address of its server. */
export type SchoolRecord = {
  id: Id;
  domain: string;
  schoollogoimageuniversalurl?: string;
  school_detail?: {school_name?: string; address?: string};
  google_enabled?: Switch;
  microsoft_enabled?: Switch;
  microsoft_enabled_android?: Switch;
  microsoft_enabled_ios?: Switch;
  microsoftandroidclientid?: string;
  microsoftiosclientid?: string;
};

export type LookupReply = ApiReply<{domains?: SchoolRecord[]}>;
