import type {MealsReply} from '@/contract/campus';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** What pupils eat on a day, "DD-MM-YYYY". */
export const fetchStudentMeals = async (menudate: string) =>
  apiClient.get<MealsReply>(resolveRoute('studentMealMenus.index'), {query: {menudate}});

/** What the staff eat. */
export const fetchStaffMeals = async (menudate: string) =>
  apiClient.get<MealsReply>(resolveRoute('staffMealMenus.index'), {query: {menudate}});
