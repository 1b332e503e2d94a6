/*
 * Holds the requests for visits: the list, the search for a lead, the start and the end. The two
 * lists of field names do double duty: they tell `partsOf` what to send, and the types of the
 * requests are derived from them. A name added to a list therefore makes `startOf` or `endOf` fail
 * to compile until it supplies a value.
 */
import {plainReply, type Id} from '@/contract/common';
import {leadsReply, leadTravelsReply} from '@/contract/staffwork';
import type {FileToSend} from '@/platform/formFile';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';
import {uploadForm} from '@/services/http/uploadForm';

import {partsOf} from '../partsOf';

const startFields = [
  'leadid',
  'travel_type_id',
  'contact_mobile_no',
  'contact_person_name',
  'purpose',
  'destination',
  'expense_amt',
  'longitude',
  'latitude',
  'address',
  'datetime',
] as const;

/**
 * The lead is called `lead_id` here but `leadid` in a start, so the two lists can't share their
 * names.
 */
const endFields = [
  'meeting_remarks',
  'next_action',
  'next_action_date',
  'datetime',
  'expense_amt',
  'user_id',
  'id',
  'lead_id',
  'travel_type_id',
  'longitude',
  'latitude',
  'address',
] as const;

/**
 * No field is optional: what is unknown has to be given as an empty text.
 */
export type VisitStart = Record<(typeof startFields)[number], Id>;
export type VisitEnd = Record<(typeof endFields)[number], Id>;

export const LeadTravels = async () =>
  apiClient.ask(resolveRoute('myDay.LeadTravels'), leadTravelsReply);

export const callLeadSearch = async (text: string) => {
  const form = new FormData();
  form.append('fts', text);
  return apiClient.ask(resolveRoute('myDay.LeadSearch'), leadsReply, form);
};

export const AddLeadTravel = async (travel: VisitStart) =>
  uploadForm(resolveRoute('myDay.AddLeadTravel'), plainReply, partsOf(startFields, travel));

/** Without a photo the last part is an empty text. */
export const UpdateLeadTravel = async (travel: VisitEnd, file: FileToSend | '') =>
  uploadForm(resolveRoute('myDay.UpdateLeadTravel'), plainReply, [
    ...partsOf(endFields, travel),
    ['file', file],
  ]);
