import type {Id} from '@/contract/common';
import {feeChallanReply} from '@/contract/fees';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const FeeChallanServices = async ({
  studentProfileId: studentprofileid,
  studentId: studentid,
}: {
  studentProfileId: Id;
  studentId: Id;
}) =>
  apiClient.get(resolveRoute('FeeChallan.FeeChallanDetails'), feeChallanReply, {
    studentprofileid,
    studentid,
  });
