import type {MealsReply} from '@/contract/campus';
import {untyped} from '@/contract/untyped';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** What pupils eat on a day, "DD-MM-YYYY". */
export const fetchStudentMeals = async (menudate: string) =>
  apiClient.get(resolveRoute('studentMealMenus.index'), untyped<MealsReply>(), {menudate});

/** What the staff eat. */
export const fetchStaffMeals = async (menudate: string) =>
  apiClient.get(resolveRoute('staffMealMenus.index'), untyped<MealsReply>(), {menudate});
