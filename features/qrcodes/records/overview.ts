import { asRecord, pickArray, pickNamed, pickNumber, pickString, unwrap } from '@/core/server/readers';
import { personName, rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

export interface QrOverview {
  totalTaps: number;
  activeTaps: number;
  totalScans: number;
  scansByCategory: { name: string; count: number; pct: number }[];
  recentActivity: (RowId & { name: string; role: string; time: string; tap: string })[];
}

export function toQrOverview(answer: unknown): QrOverview {
  const overview = asRecord(unwrap(answer));
  const taps = asRecord(overview?.total_qr_tabs);
  const categories = pickArray(overview, ['scans_by_category', 'categories', 'by_category']).map((row) => ({
    name: pickString(row, ['category', 'name', 'category_name'], '—'),
    count: pickNumber(row, ['count', 'scans', 'total']),
    pct: pickNumber(row, ['percentage', 'pct']),
  }));
  const most = Math.max(1, ...categories.map(({ count }) => count));
  const activity = ['recent_scan_activity', 'recent_activity', 'recent_scans', 'activity', 'scans'];
  return {
    totalTaps: taps
      ? pickNumber(taps, ['total', 'count'])
      : pickNumber(overview, ['total_taps', 'total_qr_codes', 'total']),
    activeTaps: taps
      ? pickNumber(taps, ['active'])
      : pickNumber(overview, ['active_taps', 'active_qr_codes', 'active']),
    totalScans: asRecord(overview?.total_scans)
      ? pickNumber(overview?.total_scans, ['total', 'count'])
      : pickNumber(overview, ['total_scans', 'scans_count']),
    // Without a share of its own a category is measured by the busiest one.
    scansByCategory: categories.map((one) => ({
      ...one,
      pct: one.pct || Math.round((one.count / most) * 100),
    })),
    recentActivity: pickArray(overview, activity).map((row, position) => ({
      ...rowId(row, ['id', 'scan_id', 'pk'], position),
      name: typeof row === 'string' ? row : pickString(row, ['user_name', 'player_name']) || personName(row),
      role: pickString(row, ['user_role', 'role', 'user_type']),
      time: pickString(row, ['date_time', 'scanned_at', 'created_at', 'time', 'timestamp', 'date']),
      tap:
        pickString(row, ['qr_tab', 'qr_title', 'tap', 'qr_code_title', 'title', 'qr_name']) ||
        pickNamed(row, ['qr_code', 'qr']),
    })),
  };
}
