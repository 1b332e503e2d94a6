import type {PerformanceRecord, PerformanceReply} from '@/contract/progress';

/** One card for each subject: the second list's values lie over the first's, place by place. */
export const analysisCards = (reply: PerformanceReply | undefined): PerformanceRecord[] => {
  const results = reply?.data?.analysis_performence_data ?? [];
  return (reply?.data?.analysis_data?.detaildata ?? []).map((subject, place) => ({
    ...subject,
    ...results[place],
  }));
};
