import {masterDataReply} from '@/contract/library';

import {apiClient} from './http/apiClient';
import {resolveRoute} from './http/resolveRoute';

/** The student's choice lists; a screen stores them with `setMasterData` of the slice `library`. */
export const masterDataList = async () =>
  apiClient.get(resolveRoute('library.masterData'), masterDataReply);
