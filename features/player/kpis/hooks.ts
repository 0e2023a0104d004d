import { PLAYER_KPI_METRICS_KEY } from '@/data/scores/hooks';

import { useReport } from '../reports';
import { parsePlayerKpis } from './records';

export const usePlayerKpis = (playerId: string) =>
  useReport('kpis', playerId, parsePlayerKpis, { under: PLAYER_KPI_METRICS_KEY });
