import {sameId} from '@/components/text/sameId';
import type {Id} from '@/contract/common';

import {present} from './present';

type Rows = readonly ({id?: Id} | null)[] | null | undefined;

/**
 * Whether a row has left the school's list although its deletion failed: only the answer got lost, or
 * somebody else was first. Where the list can't be loaded either, it counts as still there.
 */
export const isGone = async (id: Id, load: () => Promise<Rows>) => {
  const rows = await load().catch(() => undefined);
  return rows ? !present(rows).some(row => sameId(row.id, id)) : false;
};
