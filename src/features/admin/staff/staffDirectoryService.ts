/*
 * Asks the server for the staff directory that StaffDetails shows, handing over the filters
 * unchanged together with the reply's contract.
 */
import {staffDirectoryReply} from '@/contract/admin';
import {apiClient} from '@/services/http/apiClient';
import {resolveRoute} from '@/services/http/resolveRoute';

/**
 * All four keys are required, so a caller has to pass '' for a filter it leaves open.
 */
type Filters = Record<'departmentid' | 'name' | 'id' | 'exclude_departments', string>;

/** Empty filters ask for the whole staff. */
export const fetchStaffInfoDetails = async (filters: Filters) =>
  apiClient.ask(resolveRoute('staffDetails.adminstaffInfoDetails'), staffDirectoryReply, filters);
