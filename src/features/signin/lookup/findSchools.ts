import type {LookupReply, SchoolRecord} from '@/contract/school';
import {NotSent, wentWrong} from '@/lib/failureText';

/** What a lookup leads to: a choice of branches, one school, or a reason to stay. */
export type Lookup =
  | {found: 'many'; schools: SchoolRecord[]}
  | {found: 'one'; school: SchoolRecord}
  | {found: 'none'}
  | {found: 'tooLate'}
  | {found: 'failed'; failure: unknown};

export const findSchools = async (request: Promise<LookupReply | undefined>): Promise<Lookup> => {
  try {
    const reply = await request;
    const schools = reply ? reply.data?.domains : [];
    if (!schools) {
      return {found: 'failed', failure: new NotSent(wentWrong, 'fault')};
    }
    const [school, ...others] = schools;
    if (!school) {
      return {found: 'none'};
    }
    return others.length ? {found: 'many', schools} : {found: 'one', school};
  } catch (failure) {
    return {found: 'failed', failure};
  }
};
