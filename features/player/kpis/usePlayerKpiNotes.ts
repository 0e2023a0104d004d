import { useQueries } from '@tanstack/react-query';

import { useKpiMetrics } from '@/data/kpis/hooks';
import { scoresQuery } from '@/data/scores/hooks';
import { stateOf, useMayRead } from '@/data/shared/hooks';

import { dedupeNotes } from './notes';
import type { PlayerKpi } from './records';

/** All that coaches have said of a player's rating: with the KPI, and with each metric in each team. */
export function usePlayerKpiNotes(playerId: string, kpi: PlayerKpi | undefined, teamIds: readonly string[]) {
  const mayRead = useMayRead();
  const kpiId = kpi && !kpi.noId ? kpi.id : '';
  const catalogue = useKpiMetrics(kpiId, teamIds.length > 0);
  const own = (kpi?.metrics ?? []).map(({ metricId, name }) => ({ id: metricId, name }));
  const known = (catalogue.data ?? []).filter(({ noId }) => !noId);
  // The catalogue comes first for its order, and last for its names.
  const names = new Map([...known, ...own, ...known].map(({ id, name }) => [id, name]));
  const asked = [...names].filter(([id]) => id !== '' && kpiId !== '');
  const pairs = teamIds.flatMap((team) => asked.map(([metric, name]) => ({ team, metric, name })));
  return useQueries({
    queries: pairs.map(({ team, metric }) => ({ ...scoresQuery(team, kpiId, metric), enabled: mayRead })),
    combine: (scores) => ({
      notes: dedupeNotes([
        ...(kpi?.notes ?? []),
        ...pairs.flatMap(({ name }, index) =>
          (scores[index]?.data?.find((row) => row.playerId === playerId)?.notes ?? []).map((note) => ({
            source: name,
            author: '',
            text: note.text,
            date: note.date,
            imageUrl: note.imageUrl ?? '',
            voiceUrl: note.voiceUrl ?? '',
          })),
        ),
      ]),
      ...stateOf([catalogue, ...scores]),
    }),
  });
}
