import {choice, type Id} from './common';
import {amount, anything, id, list, record, reply, text, type Kind, type Of} from './kinds';

/** Somebody's wish for goods or works, to be approved. */
export const approvalRequisition = record(
  {
    requistionno: text,
    requistiontype: text,
    requistionbyname: text,
    /** a date, a blank, a time */
    date: text,
    requireddate: text,
    priorityname: text,
    storeid: id,
    statusid: id,
  },
  {id},
);
export interface ApprovalRequisition extends Of<typeof approvalRequisition> {}

export const requisitionsReply = reply(
  record({
    inventory_approval_requisitions: list(approvalRequisition),
    store_array: list(choice),
    status_array: list(choice),
  }),
);

/** A switch that goes back as the school wrote it; one that it left empty is off. */
type SentSwitch = boolean | number | string;

export const requisitionItem = record(
  {
    itemtype: text,
    itemcode: text,
    quantity: amount,
    approval_quantity: amount,
    initiatepo: anything as Kind<SentSwitch>,
    remarks: text,
  },
  {requisitionitemid: id},
);
export interface RequisitionItem extends Of<typeof requisitionItem> {}

export const requisitionItemsReply = reply(record({item_array: list(requisitionItem)}));

/** A changed item, its members in this order; a value that the school never gave goes back as `null`. */
export type ItemUpdate = {
  requisitionitemid: Id;
  initiatepo: SentSwitch;
  quantity: Id | null;
  /** a text as it was typed, a number after an arrow */
  approval_quantity: Id | null;
};
