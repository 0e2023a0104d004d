import { asRecord, pickArray, pickNumber, pickString } from '@/core/server/readers';

import { percentText, toPercent } from '../parts/percent';

export function toPerformance(answer: unknown) {
  const record = asRecord(answer);
  const part = (key: string) => ({
    count: pickNumber(asRecord(record?.[key]), ['count']),
    share: percentText(record?.[key], 'percentage', '').trim(),
  });
  const insight = (key: string) => pickString(record?.performance_insights, [key]);
  return {
    average: percentText(answer, 'average_performance', '—'),
    strengths: part('strengths'),
    moderate: part('moderate'),
    weakness: part('weakness'),
    topTeam: insight('top_performing_team'),
    balance: insight('performance_balance'),
    recommendation: insight('recommendation'),
    teams: pickArray(record?.team_performance_analysis, []).map((team) => ({
      name: pickString(team, ['team_name']),
      percent: toPercent(asRecord(team)?.percentage),
    })),
  };
}
