import type {ApiReply, Id} from '@/contract/common';

import {sameId} from './sameId';

type Rows = readonly {id?: Id}[] | null | undefined;

/**
 * Deletes a row of the school's list. When that fails, the list tells: a row that is gone counts as
 * deleted, since only the answer got lost, or somebody else was first.
 */
export const deleteOnce = async <Reply>(
  id: Id,
  remove: (id: Id) => Promise<Reply>,
  load: () => Promise<Rows>,
): Promise<Reply | ApiReply> => {
  try {
    return await remove(id);
  } catch (failure) {
    const rows = await load().catch(() => undefined);
    if (!rows || rows.some(row => sameId(row.id, id))) {
      throw failure;
    }
    return {success: true};
  }
};
