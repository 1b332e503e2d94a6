import type {ApiReply, Id} from '@/contract/common';
import type {SaleItemRecord} from '@/contract/fees';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchSaleItem = async (studentprofileid: Id) =>
  apiClient.get<ApiReply<SaleItemRecord[]>>(resolveRoute('studentsaleitem.index'), {
    query: {limit: 1, studentprofileid},
  });
