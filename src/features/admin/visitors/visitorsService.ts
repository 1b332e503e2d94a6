/*
 * Asks the server for the visitors that VisitorsList shows, handing over the filters unchanged
 * together with the reply's contract.
 */
import {visitorsReply} from '@/contract/admin';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/**
 * Naming all five keys obliges a caller to pass '' for those it leaves open.
 */
type Filters = Record<'fromdate' | 'todate' | 'fts' | 'user_type' | 'studentprofileid', string>;

/** Empty filters ask for all visitors. */
export const visitorsInfoList = async (filters: Filters) =>
  apiClient.ask(resolveRoute('visitorsInfo.visitorsInfoDetails'), visitorsReply, filters);
