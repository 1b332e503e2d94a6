import {mealsReply} from '@/contract/campus';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/** What pupils eat on a day, "DD-MM-YYYY". */
export const fetchStudentMeals = async (menudate: string) =>
  apiClient.get(resolveRoute('studentMealMenus.index'), mealsReply, {menudate});

/** What the staff eat. */
export const fetchStaffMeals = async (menudate: string) =>
  apiClient.get(resolveRoute('staffMealMenus.index'), mealsReply, {menudate});
