import type { Club } from '../club';
import { today } from '../dates';
import type { Match } from './matches';

/** Won, drawn, lost and still to come. */
export function recordOf(club: Club, matches: Match[]) {
  const record = { played: 0, wins: 0, draws: 0, losses: 0, scheduled: 0, win_rate: 0 };
  for (const { score, date } of matches) {
    if (!score) {
      if (date >= today(club)) record.scheduled += 1;
      continue;
    }
    record.played += 1;
    if (score.team > score.opponent) record.wins += 1;
    else if (score.team < score.opponent) record.losses += 1;
    else record.draws += 1;
  }
  record.win_rate = record.played ? Math.round((record.wins / record.played) * 100) : 0;
  return record;
}

export function groupBy<Row, Key extends string | number>(rows: Row[], key: (row: Row) => Key | null) {
  const groups = new Map<Key, Row[]>();
  for (const row of rows) {
    const id = key(row);
    if (id !== null) groups.set(id, [...(groups.get(id) ?? []), row]);
  }
  return groups;
}
