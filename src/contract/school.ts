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

/** By school code (no `type`), website link ("2") or ERP link ("3"), or by a build's school group. */
export type LookupRequest = {school_code: string; type?: '2' | '3'} | {school_group_id: string};

export type LookupReply = ApiReply<{domains?: SchoolRecord[]}>;
