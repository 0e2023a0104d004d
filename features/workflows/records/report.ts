import { asRecord, pickArray, pickNumber, pickString, unwrap } from '@/core/server/readers';

export interface RequestsReport {
  total: number;
  approved: number;
  rejected: number;
  pending: number;
  returned: number;
  avgPerDay: number;
  avgTrendPct: number;
  trend: number[];
  trendLabels: string[];
}

/** What has become of the user's own requests. */
export interface RequestCounts {
  pending: number;
  approved: number;
  rejected: number;
  total: number;
}

const TREND_COUNTS = ['count', 'value', 'requests', 'total', 'requests_count', 'average', 'y', 'day_count'];

export function toRequestsReport(answer: unknown): RequestsReport {
  const report = unwrap(answer);
  const classes = pickArray(asRecord(report), ['requests_classification']);
  const count = (name: string) =>
    pickNumber(
      classes.find((one) => pickString(one, ['name']).toLowerCase() === name),
      ['count', 'value'],
    );
  const average = asRecord(asRecord(report)?.avg_requests_per_day);
  const days = pickArray(average, ['daily_data', 'trend', 'series']);
  const labels = days.map((day) =>
    // Days of one week need no year.
    pickString(day, ['date', 'day', 'label', 'name', 'x']).replace(/^\d{4}-(?=\d\d-\d\d$)/, ''),
  );
  const change = pickNumber(average, ['change_percent', 'change', 'percentage']);
  return {
    total: pickNumber(report, ['requests_count', 'total', 'count']),
    approved: count('approved'),
    rejected: count('rejected'),
    pending: count('pending'),
    returned: count('returned'),
    avgPerDay: pickNumber(average, ['average', 'avg']),
    avgTrendPct: pickString(average, ['trend']).toLowerCase() === 'down' ? -change : change,
    trend: days.map((day) => pickNumber(day, TREND_COUNTS)),
    // One for each day, or none at all.
    trendLabels: labels.some(Boolean) ? labels : [],
  };
}

export function toRequestCounts(answer: unknown): RequestCounts {
  const counts = unwrap(answer);
  return {
    pending: pickNumber(counts, ['pending', 'pending_count']),
    approved: pickNumber(counts, ['approved', 'approved_count']),
    rejected: pickNumber(counts, ['rejected', 'rejected_count']),
    total: pickNumber(counts, ['count', 'total', 'all']),
  };
}
