import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { readPage } from '@/data/shared/pages';
import { queryString } from '@/data/shared/queryString';
import { LAST_PAGE, PAGE_SIZE } from '@/features/evaluations/pages';

import type { AlertStatus, Severity } from '../values';
import { toAlertDetail, toAlertRow, toDashboard, toStats } from './records';
import type { AlertPage, AnomalyAlertDetail, AnomalyDashboard } from './records';

const ALERTS = '/stakeholders_dashboard/anomaly-alerts/';

/** The filter, in the order in which it is sent. */
export interface AlertFilters {
  search?: string;
  status?: AlertStatus;
  severity?: Severity;
  year?: number;
}

export async function getAnomalyDashboard(year: number, month?: number): Promise<AnomalyDashboard> {
  return toDashboard(await apiClient(`${ALERTS}dashboard/${queryString({ year, month })}`), year);
}

export async function getAlerts(
  page = 1,
  filters: AlertFilters = {},
  signal?: AbortSignal,
): Promise<AlertPage> {
  const query = queryString({ ...filters, page, page_size: PAGE_SIZE });
  const answer = await apiClient(ALERTS + query, { signal });
  return {
    ...readPage(answer, page, { keys: [], toRow: toAlertRow, lastPage: LAST_PAGE }),
    stats: toStats(answer),
  };
}

/** It is the one that was asked for, whatever the answer calls it. */
export async function getAlert(id: string): Promise<AnomalyAlertDetail> {
  const answer = await apiClient(path`/stakeholders_dashboard/anomaly-alerts/${id}/`);
  return { ...toAlertDetail(answer), id, noId: undefined };
}

export async function updateAlertStatus(id: string, status: AlertStatus): Promise<void> {
  await apiClient(path`/stakeholders_dashboard/anomaly-alerts/${id}/status/`, {
    method: 'PATCH',
    body: JSON.stringify({ status }),
  });
}
