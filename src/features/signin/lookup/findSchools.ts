import type {LookupReply, SchoolRecord} from '@/contract/school';

/** What a lookup leads to: a choice of branches, one school, or a reason to stay. */
export type Lookup =
  | {found: 'many'; schools: SchoolRecord[]}
  | {found: 'one'; school: SchoolRecord}
  | {found: 'none' | 'failed'};

export const findSchools = async (lookup: Promise<LookupReply | undefined>): Promise<Lookup> => {
  try {
    const reply = await lookup;
    const schools = reply ? reply.data?.domains : [];
    if (!schools) {
      return {found: 'failed'};
    }
    const [school, ...others] = schools;
    if (!school) {
      return {found: 'none'};
    }
    return others.length ? {found: 'many', schools} : {found: 'one', school};
  } catch {
    return {found: 'failed'};
  }
};
