import type {Id} from '@/contract/common';
import type {ItemUpdate, RequisitionItem} from '@/contract/requisitions';
import {sameId} from '@/lib/sameId';

export type ItemChange = Partial<Pick<ItemUpdate, 'initiatepo' | 'approval_quantity'>>;

/** What the approver has changed of an item. */
export const updateOf = (updates: readonly ItemUpdate[], {requisitionitemid}: RequisitionItem) =>
  updates.find(update => sameId(update.requisitionitemid, requisitionitemid));

/** One entry for each changed item, in the order of their first changes. */
export const withChange = (
  updates: readonly ItemUpdate[],
  item: RequisitionItem,
  change: ItemChange,
): ItemUpdate[] => {
  const before = updateOf(updates, item);
  const {initiatepo = false, quantity = null, approval_quantity = null} = {...item, ...before};
  const {requisitionitemid} = item;
  const after = {requisitionitemid, initiatepo, quantity, approval_quantity, ...change};
  return before ? updates.map(update => (update === before ? after : update)) : [...updates, after];
};

/** A typed quantity as it is sent; nothing for one that is no number, or below zero. */
export const typedQuantity = (text: string): Id | undefined => {
  const isNumber = Number.isFinite(Number(text)) && !text.includes('-');
  return text.trim() === '' ? 0 : isNumber ? text : undefined;
};

/** The next whole quantity up (1) or down (-1); nothing below zero. */
export const steppedQuantity = (quantity: Id | null | undefined, step: 1 | -1) => {
  const next = Math.trunc(Number(quantity) || 0) + step;
  return next < 0 ? undefined : next;
};
