import type {Id} from '@/contract/common';
import type {AchievementGroupsReply, AchievementsReply} from '@/contract/progress';
import {untyped} from '@/contract/untyped';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

export const acheivementsList = async (studentprofileid: Id, academicyearid: Id) =>
  apiClient.get(resolveRoute('acheivements.acheivementsList'), untyped<AchievementGroupsReply>(), {
    studentprofileid,
    academicyearid,
  });

export const acheivementsDetailList = async (
  studentprofileid: Id,
  activitygroupid: Id,
  academicyearid: Id,
) =>
  apiClient.get(
    resolveRoute('acheivements.acheivementsDeatilsList'),
    untyped<AchievementsReply>(),
    {studentprofileid, activitygroupid, academicyearid},
  );
