import type {Id} from '@/contract/common';
import type {AchievementGroupsReply, AchievementsReply} from '@/contract/progress';
import {readList} from '@/services/http/readList';
import {resolveRoute} from '@/services/http/resolveRoute';

export const acheivementsList = async (studentprofileid: Id, academicyearid: Id) =>
  readList<AchievementGroupsReply>(resolveRoute('acheivements.acheivementsList'), {
    studentprofileid,
    academicyearid,
  });

export const acheivementsDetailList = async (
  studentprofileid: Id,
  activitygroupid: Id,
  academicyearid: Id,
) =>
  readList<AchievementsReply>(resolveRoute('acheivements.acheivementsDeatilsList'), {
    studentprofileid,
    activitygroupid,
    academicyearid,
  });
