import type {Id} from '@/contract/common';

/** Ids arrive as numbers or as text; none equals nothing, not even another missing one. */
export const sameId = (one: Id | null | undefined, other: Id | null | undefined) =>
  one !== null &&
  one !== undefined &&
  other !== null &&
  other !== undefined &&
  String(one) === String(other);
