import type {SmsHistoryRecord} from '@/contract/messages';

import {data, lower, slice} from '../slice';

type SmshistoryState = {
  loader: boolean;
  data: SmsHistoryRecord[];
};

const initial: SmshistoryState = {
  loader: true,
  data: [],
};

export const smshistory = slice('smshistory', initial, {
  setSmsHistoryLoading: lower('loader'),
  setDataSmsHistory: data('data', 'loader'),
});
