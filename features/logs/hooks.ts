import { apiClient } from '@/core/server/api';
import { extractList, pickString } from '@/core/server/readers';
import { usePagedQuery, useSessionQuery } from '@/data/shared/hooks';
import { toOptions } from '@/data/shared/options';
import { readPage } from '@/data/shared/pages';
import { queryString } from '@/data/shared/queryString';

import { toPlayerLog, toSecurityAlert } from './records';

const LOGS_KEY = ['logs'];

export function useLogTypes() {
  return useSessionQuery({
    queryKey: [...LOGS_KEY, 'types'],
    queryFn: async () => {
      const answer = await apiClient('/stakeholders_dashboard/log-types/');
      return toOptions(extractList(answer, ['log_types', 'types', 'data']), ['id', 'pk'], (row) =>
        pickString(row, ['name', 'title']),
      );
    },
    staleTime: 600_000,
  });
}

/** Of one type, or of all where that is empty. */
export function usePlayerLogs(player_id: string, log_type_id: string) {
  return usePagedQuery({
    queryKey: [...LOGS_KEY, 'player', player_id, log_type_id],
    read: async (page) => {
      const query = queryString({ player_id, log_type_id, page });
      const answer = await apiClient(`/stakeholders_dashboard/player-logs/${query}`);
      return readPage(answer, page, { keys: ['logs', 'data', 'items'], toRow: toPlayerLog });
    },
  });
}

export function useSecurityAlerts(search: string, alert_type: string) {
  return usePagedQuery({
    queryKey: [...LOGS_KEY, 'security', search, alert_type],
    search,
    read: async (page, signal) => {
      const query = queryString({ page, search, alert_type });
      const answer = await apiClient(`/user-generals/security_alerts/${query}`, { signal });
      return readPage(answer, page, { keys: ['alerts', 'data', 'items'], toRow: toSecurityAlert });
    },
  });
}
