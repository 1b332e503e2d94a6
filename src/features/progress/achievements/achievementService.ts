import type {Id} from '@/contract/common';
import type {AchievementGroupsReply, AchievementsReply} from '@/contract/progress';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const acheivementsList = async (studentprofileid: Id, academicyearid: Id) =>
  apiClient.get<AchievementGroupsReply>(resolveRoute('acheivements.acheivementsList'), {
    query: {studentprofileid, academicyearid},
  });

export const acheivementsDetailList = async (
  studentprofileid: Id,
  activitygroupid: Id,
  academicyearid: Id,
) =>
  apiClient.get<AchievementsReply>(resolveRoute('acheivements.acheivementsDeatilsList'), {
    query: {studentprofileid, activitygroupid, academicyearid},
  });
