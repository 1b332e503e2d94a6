import {plainReply, type Id} from '@/contract/common';
import {requisitionItemsReply, requisitionsReply, type ItemUpdate} from '@/contract/requisitions';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchRequisitionListData = async () =>
  apiClient.get(resolveRoute('requisition.requisitionList'), requisitionsReply);

/** `requisitiontype` is "2" for a work order and "1" for everything else. */
export const fetchRequisitionItem = async (requistionid: Id, requisitiontype: '1' | '2') =>
  apiClient.ask(resolveRoute('requisition.Requisition_Items'), requisitionItemsReply, {
    requistionid,
    requisitiontype,
  });

export const Update_Approval_Requisitions = async (
  updates: readonly ItemUpdate[],
  employeeid: Id,
  statusid: Id,
  id: Id,
  remarks: string,
) =>
  apiClient.post(resolveRoute('requisition.Update_Approval_Requisitions'), plainReply, undefined, {
    item_array: JSON.stringify(updates),
    employeeid,
    statusid,
    id,
    remarks,
  });
