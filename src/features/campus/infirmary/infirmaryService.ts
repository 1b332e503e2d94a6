import {infirmaryReply} from '@/contract/campus';
import type {Id} from '@/contract/common';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchInfirmary = async (studentprofileid: Id) =>
  apiClient.get(resolveRoute('infirmary.getInfirmary'), infirmaryReply, {
    studentprofileid,
  });
