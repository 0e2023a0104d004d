import { asRecord, pickNamed, pickNumber, pickString, unwrap } from '@/core/server/readers';
import { listIn } from '@/data/shared/readers';
import { numberedId, rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

import { toNamedRow } from './competition';
import type { NamedRow } from './competition';

export interface CompetitionPlayer extends RowId {
  name: string;
  /** On the first day. */
  age: number;
  photoUrl: string | null;
  /** Names. */
  teams: string[];
}

/** Somebody who doesn't meet the conditions of a competition, in the server's words. */
export interface IneligiblePlayer {
  name: string;
  reason: string;
}

export interface CompetitionRoster {
  assigned: CompetitionPlayer[];
  eligible: CompetitionPlayer[];
  /** Those among the assigned who no longer qualify. */
  ineligibleAssigned: IneligiblePlayer[];
}

export interface CompetitionCoaches {
  assigned: NamedRow[];
  eligible: NamedRow[];
}

/** The KPIs by which its players may be rated, and by which they are. */
export interface CompetitionKpiSelection {
  available: NamedRow[];
  selected: NamedRow[];
}

/** A player, a team or a rival who can win a medal. */
export interface PodiumCandidate extends RowId {
  name: string;
  photoUrl: string | null;
}

export interface PodiumEntry extends PodiumCandidate {
  /** From 1. */
  rank: number;
  position: 'Gold' | 'Silver' | 'Bronze';
}

export interface CompetitionPodium {
  /** Whether teams win it, and not single players. */
  isGroup: boolean;
  podium: PodiumEntry[];
  /** Who may be placed for the club. */
  entrants: PodiumCandidate[];
  opponents: PodiumCandidate[];
  opponentPodium: PodiumEntry[];
  /** Where the club came when it won no medal. */
  finalPosition: string;
}

export function toRoster(answer: unknown): CompetitionRoster {
  const opened = unwrap(answer);
  return {
    assigned: listIn(opened, 'assigned').map(toPlayer),
    eligible: listIn(opened, 'eligible').map(toPlayer),
    ineligibleAssigned: listIn(opened, 'ineligible_assigned').map(toIneligible),
  };
}

export function toCoaches(answer: unknown): CompetitionCoaches {
  const opened = unwrap(answer);
  return {
    assigned: listIn(opened, 'assigned').map(toNamedRow),
    eligible: listIn(opened, 'eligible').map(toNamedRow),
  };
}

export function toKpiSelection(answer: unknown): CompetitionKpiSelection {
  const opened = unwrap(answer);
  return {
    available: listIn(opened, 'available').map(toNamedRow),
    selected: listIn(opened, 'selected').map(toNamedRow),
  };
}

export function toPodium(answer: unknown): CompetitionPodium {
  const opened = unwrap(answer);
  const isGroup = pickString(opened, ['sport_type']) !== 'Individual';
  return {
    isGroup,
    podium: listIn(opened, 'podium').map(toEntry),
    entrants: listIn(opened, isGroup ? 'teams' : 'players').map(toCandidate),
    opponents: listIn(opened, 'opponents').map(toCandidate),
    opponentPodium: listIn(opened, 'opponent_podium').map(toEntry),
    finalPosition: pickString(opened, ['final_position']),
  };
}

export const toIneligible = (row: unknown): IneligiblePlayer => ({
  name: pickString(row, ['name'], '—'),
  reason: pickString(row, ['reason']),
});

const toPlayer = (row: unknown, position: number): CompetitionPlayer => ({
  ...rowId(row, ['id', 'player_id'], position),
  name: pickString(row, ['name'], '—'),
  age: pickNumber(asRecord(row), ['age']),
  photoUrl: pickString(row, ['photo']) || null,
  teams: listIn(row, 'teams').map((team, index) => toNamedRow(team, index).name),
});

const toCandidate = (row: unknown, position: number): PodiumCandidate => ({
  ...rowId(row, ['id', 'player_id'], position),
  name: pickString(row, ['name'], '—'),
  photoUrl: pickString(row, ['icon_url', 'logo', 'photo', 'image']) || null,
});

const WINNERS = ['player', 'team', 'opponent'];

function toEntry(row: unknown, position: number): PodiumEntry {
  const medal = pickString(row, ['position']);
  const id = WINNERS.map((winner) => numberedId(row, winner)).find(Boolean);
  return {
    ...rowId({ id }, ['id'], position),
    name: pickString(row, ['player_name', 'team_name', 'opponent_name']) || pickNamed(row, WINNERS) || '—',
    photoUrl: pickString(row, ['photo', 'logo']) || null,
    rank: pickNumber(asRecord(row), ['rank'], position + 1),
    position: medal === 'Silver' || medal === 'Bronze' ? medal : 'Gold',
  };
}
