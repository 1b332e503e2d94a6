import type {Id} from '@/contract/common';
import type {FeeChallanReply} from '@/contract/fees';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const FeeChallanServices = async ({
  studentProfileId: studentprofileid,
  studentId: studentid,
}: {
  studentProfileId: Id;
  studentId: Id;
}) =>
  apiClient.get<FeeChallanReply>(resolveRoute('FeeChallan.FeeChallanDetails'), {
    query: {studentprofileid, studentid},
  });
