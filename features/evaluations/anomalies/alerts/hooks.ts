import { usePagedQuery, useSessionQuery } from '@/data/shared/hooks';
import { useRecordWrite } from '@/data/shared/recordWrites';
import { useOpenRecord } from '@/data/shared/useOpenRecord';
import { ALERTS_KEY, COACHES_KEY } from '../../keys';

import type { AlertStatus } from '../values';
import { getAlert, getAlerts, getAnomalyDashboard, updateAlertStatus } from './calls';
import type { AlertFilters } from './calls';
import type { AnomalyAlert } from './records';

const LISTS = [...ALERTS_KEY, 'list'];

/** Without a month, of the whole year. */
export function useAnomalyDashboard(year: number, month?: number, enabled = true) {
  return useSessionQuery({
    queryKey: [...ALERTS_KEY, 'dashboard', year, month ?? null],
    queryFn: () => getAnomalyDashboard(year, month),
    enabled,
  });
}

export function useAlerts(filters: AlertFilters) {
  return usePagedQuery({
    queryKey: [...LISTS, filters],
    search: filters.search,
    read: (page, signal) => getAlerts(page, filters, signal),
  });
}

/** Empty text while none is open. */
export const useAlert = (id: string) => useOpenRecord(LISTS, id, getAlert);

interface StatusChange {
  id: string;
  status: AlertStatus;
}

export const useUpdateAlertStatus = () =>
  useRecordWrite({
    write: ({ id, status }: StatusChange) => updateAlertStatus(id, status),
    idOf: ({ id }) => id,
    lists: [LISTS],
    toRow: (row: AnomalyAlert, { status }) => ({ ...row, status }),
    refetches: [ALERTS_KEY, COACHES_KEY],
  });
