import type {MasterDataReply} from '@/contract/campus';
import {untyped} from '@/contract/untyped';

import {apiClient} from './http/apiClient';
import {resolveRoute} from './http/resolveRoute';

/** The student's choice lists; a screen stores them with `setMasterData` of the slice `library`. */
export const masterDataList = async () =>
  apiClient.get(resolveRoute('library.masterData'), untyped<MasterDataReply>());
