import type {InfirmaryReply} from '@/contract/campus';
import type {Id} from '@/contract/common';
import {readList} from '@/services/http/readList';
import {resolveRoute} from '@/services/http/resolveRoute';

export const fetchInfirmary = async (studentprofileid: Id) =>
  readList<InfirmaryReply>(resolveRoute('infirmary.getInfirmary'), {studentprofileid});
