/** One series of a report: its values stand in the order of the report's days. */
export type ReportSeries = {name?: string; data?: (number | string)[]};
