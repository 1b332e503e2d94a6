import {dashboardDataReply} from '@/contract/home';

import {apiClient} from './http/apiClient';
import type {Client} from './http/createClient';
import {resolveRoute} from './http/resolveRoute';

/** The record of the student for whom the client's token speaks. */
export const fetchDashboardData = async (client: Client = apiClient) =>
  client.get(resolveRoute('dashboard.index'), dashboardDataReply);
