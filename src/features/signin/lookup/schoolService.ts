import {lookupReply} from '@/contract/school';
import {apiClient} from '@/services/http/apiClient';
import type {Client} from '@/services/http/createClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** By school code (no `type`), website link ("2") or ERP link ("3"). */
export const fetchSchools = async (
  body: {school_code: string; type?: '2' | '3'},
  client: Client = apiClient,
) => client.post(resolveRoute('school.index'), lookupReply, body);

export const fetchSchoolsByGroupid = async (
  body: {school_group_id: string},
  client: Client = apiClient,
) => client.post(resolveRoute('school.index'), lookupReply, body);
