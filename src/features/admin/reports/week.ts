import dayjs from 'dayjs';
import {useRef} from 'react';

import {useLoad} from '@/components/states/useLoad';
import {useReloadIfOld} from '@/components/states/useReloadIfOld';
import type {ReportSeries} from '@/contract/admin';
import {parseDay, serverDay} from '@/lib/dates';

/** The seven days up to one: "04 Jun - 10 Jun". */
export const formatWeekWindow = (endDate: string) => {
  const end = parseDay(endDate);
  return end ? `${end.subtract(6, 'day').format('DD MMM')} - ${end.format('DD MMM')}` : '';
};

/**
 * A report of seven days: the last ones, until others are picked. The earlier week stays, under its own
 * label, until the last one picked has come; a day whose report failed can be picked again.
 */
export const useWeek = <Report>(fetchReport: (todate: string) => Promise<Report>) => {
  const picked = useRef<string>(undefined);
  const load = useLoad(async () => {
    const todate = picked.current ?? serverDay(dayjs());
    return {todate, label: formatWeekWindow(todate), report: await fetchReport(todate)};
  });
  useReloadIfOld(load.reload);
  const pick = (todate: string) => {
    const isNew = todate !== (picked.current ?? load.data?.todate) || Boolean(load.failure);
    if (isNew) {
      picked.current = todate;
      void load.reload();
    }
    return isNew;
  };
  return {...load, pick};
};

/** A report's days, each in its place: the values follow their order. */
export const dayLabels = (days: (string | null)[] = []) => days.map(day => day ?? '');

const sameName = (one = '', other = '') => one.trim().toLowerCase() === other.trim().toLowerCase();

/** A row for each day: its label and under each name the value of the series called so. */
export const reportRows = (labels: string[], names: string[], series: ReportSeries[]) =>
  labels.map((label, day) => [
    label,
    ...names.map(name => series.find(each => sameName(each.name, name))?.data?.[day] ?? undefined),
  ]);
