import type {Id} from '@/contract/common';
import {achievementGroupsReply, achievementsReply} from '@/contract/progress';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const acheivementsList = async (studentprofileid: Id, academicyearid: Id) =>
  apiClient.get(resolveRoute('acheivements.acheivementsList'), achievementGroupsReply, {
    studentprofileid,
    academicyearid,
  });

export const acheivementsDetailList = async (
  studentprofileid: Id,
  activitygroupid: Id,
  academicyearid: Id,
) =>
  apiClient.get(resolveRoute('acheivements.acheivementsDeatilsList'), achievementsReply, {
    studentprofileid,
    activitygroupid,
    academicyearid,
  });
