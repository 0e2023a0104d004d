import { parseIsoDate } from '@/core/dates/dateValues';
import type { IsoDate } from '@/core/dates/dateValues';
import { timeIn } from '@/core/dates/timeValues';
import type { TimeOfDay } from '@/core/dates/timeValues';
import { asRecord, pickNamed, pickNumber, pickNumberOrNull, pickString } from '@/core/server/readers';
import type { JsonRecord } from '@/core/server/readers';
import { toOptions } from '@/data/shared/options';
import type { NamedOption } from '@/data/shared/options';
import { listIn, pickDay } from '@/data/shared/readers';
import { mentionedId, rowId, textOf } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

import { playerIdsIn } from './lineup';

/** The server's words, in the order in which they are offered. */
export const MATCH_TYPES = ['Home', 'Away', 'Neutral', 'Friendly'] as const;
export const LOCATION_TYPES = ['Internal', 'External'] as const;

/** A team or, in a sport that is played alone, one athlete plays for the club. Texts and ids are empty when absent. */
export interface Match extends RowId {
  title: string;
  teamId: string;
  teamName: string;
  playerId: string;
  playerName: string;
  opponentId: string;
  opponent: string;
  opponentLogo: string | null;
  sportId: string;
  sport: string;
  type: string;
  leagueId: string;
  leagueName: string;
  championshipId: string;
  championshipName: string;
  locationType: string;
  courtId: string;
  /** The court's name, or that of the place elsewhere. */
  location: string;
  date: IsoDate;
  startTime: TimeOfDay;
  /** The same as the server writes it for readers: "6:30 PM". */
  shownTime: string;
  durationHours: number;
  teamScore: number | null;
  opponentScore: number | null;
  hasScore: boolean;
  primaryCount: number;
  substituteCount: number;
  primaryIds: string[];
  substituteIds: string[];
  /** As the club has it: a change takes back what the app can't read. */
  stored: JsonRecord;
}

/** Everything is a text; empty is not set. */
export interface MatchInput {
  sportId: string;
  teamId: string;
  playerId: string;
  opponentId: string;
  type: string;
  leagueId: string;
  championshipId: string;
  locationType: string;
  courtId: string;
  /** Where it is played when that is no court of the club. */
  venue: string;
  date: IsoDate;
  startTime: TimeOfDay;
  /** With two decimals: "1.50". */
  durationHours: string;
}

export interface MatchesCalendar {
  dates: IsoDate[];
  matches: Match[];
}

/** A league or championship that a match may belong to. */
export interface MatchCompetitionOption extends NamedOption {
  /** Who may play in it; every team, when there is none. */
  teamIds: string[];
}

export function toMatch(row: unknown, position: number): Match {
  const written = pickString(row, ['formatted_time']);
  const startTime = timeIn(pickString(row, ['time', 'match_time', 'start_time'])) || timeIn(written);
  const [teamScore, opponentScore] = [
    pickNumberOrNull(row, ['team_score']),
    pickNumberOrNull(row, ['opponent_score']),
  ];
  return {
    ...rowId(row, ['id', 'match_id', 'pk', 'uuid'], position),
    title: pickString(row, ['match_title', 'title', 'name', 'match_name'], '—'),
    teamId: mentionedId(row, 'team'),
    teamName: pickString(row, ['team_name']) || pickNamed(row, ['team']),
    playerId: mentionedId(row, 'player'),
    playerName: pickString(row, ['player_name']),
    opponentId: mentionedId(row, 'opponent'),
    opponent:
      pickString(row, ['opponent_name', 'opponent_team_name', 'rival']) || pickNamed(row, ['opponent']),
    opponentLogo: pickString(row, ['opponent_logo']) || null,
    sportId: mentionedId(row, 'sport'),
    sport: pickString(row, ['sport_name']) || pickNamed(row, ['sport']),
    type: pickString(row, ['type', 'match_type']),
    leagueId: mentionedId(row, 'league'),
    leagueName: pickString(row, ['league_name']),
    championshipId: mentionedId(row, 'championship'),
    championshipName: pickString(row, ['championship_name']),
    locationType: pickString(row, ['location_type']),
    courtId: mentionedId(row, 'court'),
    location: pickString(row, ['court_name', 'location', 'venue', 'court', 'place']),
    date: pickDay(row, ['date', 'match_date', 'start_date', 'day']),
    startTime,
    shownTime: written || startTime,
    durationHours: pickNumber(row, ['duration', 'duration_hours', 'hours']),
    teamScore,
    opponentScore,
    hasScore: teamScore !== null || opponentScore !== null,
    primaryCount: pickNumber(row, ['primary_players_count']),
    substituteCount: pickNumber(row, ['substitutes_count']),
    primaryIds: playerIdsIn(row, 'primary_players'),
    substituteIds: playerIdsIn(row, 'substitutes'),
    stored: asRecord(row) ?? {},
  };
}

export const isInternal = (locationType: string): boolean => /internal/i.test(locationType);

/** Who plays alone has no line-up. */
export const supportsLineup = ({ teamId }: Pick<Match, 'teamId'>): boolean => teamId !== '';

/** Whether a match is still to come at a moment. Without a time it may be played until the day is over. */
export function isUpcoming({ date, startTime }: Pick<Match, 'date' | 'startTime'>, now: Date): boolean {
  if (!parseIsoDate(date)) return false;
  return new Date(`${date}T${startTime || '23:59'}:00`) > now;
}

export function toCompetitions(rows: readonly unknown[]): MatchCompetitionOption[] {
  return rows.flatMap((row) => {
    const teams = listIn(row, 'team_ids');
    return toOptions([row], ['id'], (record) => pickString(record, ['name'])).map((option) => ({
      ...option,
      teamIds: teams.map(textOf).filter(Boolean),
    }));
  });
}
