import type {PerformanceRecord, PerformanceReply} from '@/contract/progress';

/** One card for each subject: the second list's values lie over the first's, place by place. */
export const analysisCards = (reply: PerformanceReply | undefined): PerformanceRecord[] => {
  const results = reply?.data?.analysis_performence_data ?? [];
  const subjects = reply?.data?.analysis_data?.detaildata ?? [];
  return subjects.flatMap((subject, place) => (subject ? [{...subject, ...results[place]}] : []));
};
