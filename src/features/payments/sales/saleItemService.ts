import type {Id} from '@/contract/common';
import {saleItemReply} from '@/contract/fees';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchSaleItem = async (studentprofileid: Id) =>
  apiClient.get(resolveRoute('studentsaleitem.index'), saleItemReply, {limit: 1, studentprofileid});
