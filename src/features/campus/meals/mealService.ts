import type {MealsReply} from '@/contract/campus';
import {readList} from '@/services/http/readList';
import {resolveRoute} from '@/services/http/resolveRoute';

/** What pupils eat on a day, "DD-MM-YYYY". */
export const fetchStudentMeals = async (menudate: string) =>
  readList<MealsReply>(resolveRoute('studentMealMenus.index'), {menudate});

/** What the staff eat. */
export const fetchStaffMeals = async (menudate: string) =>
  readList<MealsReply>(resolveRoute('staffMealMenus.index'), {menudate});
