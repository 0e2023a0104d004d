import { apiClient, ApiError, ifThere } from '@/core/server/api';
import { downloadAndShare } from '@/core/server/download';
import { flattenErrors } from '@/core/server/errorMessage';
import { appendFile } from '@/core/server/files';
import type { PickedFile } from '@/core/server/files';
import { path } from '@/core/server/path';
import { asRecord, extractList, pickArray, pickNamed, pickString, unwrap } from '@/core/server/readers';
import { toOptions } from '@/data/shared/options';
import type { NamedOption } from '@/data/shared/options';
import { readPage } from '@/data/shared/pages';
import type { PageResult } from '@/data/shared/pages';
import { queryString } from '@/data/shared/queryString';
import { dayOf } from '@/data/shared/readers';
import { recordAmong, recordIn, withChanges } from '@/data/shared/rows';
import { translator } from '@/i18n/translator';

import { asRemoveStatsError, toLineup, toLineupPool } from './records/lineup';
import type { LineupAssignment, LineupPlayer } from './records/lineup';
import { toCompetitions, toMatch } from './records/match';
import type { Match, MatchCompetitionOption, MatchesCalendar, MatchInput } from './records/match';
import { buildScoreBody, toMatchScore } from './records/score';
import type { MatchScore } from './records/score';

const DASHBOARD = '/stakeholders_dashboard';

/** The filter, in the order in which it is sent. */
export interface MatchFilter {
  search?: string;
  sport_id?: string;
  team_id?: string;
  type?: string;
  year?: number;
  /** 1 to 12. */
  month?: number;
}

export async function getMatches(
  page = 1,
  filter: MatchFilter = {},
  size = 10,
  signal?: AbortSignal,
): Promise<PageResult<Match>> {
  const query = queryString({ ...filter, page, size });
  return readPage(await apiClient(`${DASHBOARD}/matches/${query}`, { signal }), page, {
    keys: ['matches', 'data', 'items'],
    toRow: toMatch,
    totals: ['count', 'total', 'total_count', 'total_matches'],
    lastPage: 80,
  });
}

const LONG_PAGE = 100;
const MOST_PAGES = 6;

async function getAllMatches(filter: MatchFilter, signal?: AbortSignal): Promise<Match[]> {
  const matches: Match[] = [];
  for (let page: number | null = 1; page !== null && page <= MOST_PAGES;) {
    const found: PageResult<Match> = await getMatches(page, filter, LONG_PAGE, signal);
    matches.push(...found.items);
    page = found.nextPage;
  }
  return matches;
}

/**
 * A match as it is stored now. The server has no call for a single one, so it is looked for where it was last
 * seen.
 */
export async function getMatch({ id, sportId, sport, date }: Match): Promise<Match> {
  const [year, month] = date.split('-').map((part) => Number(part) || undefined);
  // Of all sports: some clubs name a match's sport, but not its id, and the name then stands for it.
  const there = recordAmong(await getAllMatches({ year, month }), id);
  // It may have been moved to another month meanwhile.
  return there ?? recordIn(await getAllMatches({ sport_id: sportId === sport ? '' : sportId }), id);
}

/** The days on which something is played: those that the server names, and those of the matches themselves. */
export async function getMatchesCalendar(
  filter: MatchFilter,
  signal?: AbortSignal,
): Promise<MatchesCalendar> {
  const [answer, matches] = await Promise.all([
    apiClient(`${DASHBOARD}/matches/calendar/${queryString({ ...filter })}`, { signal }),
    getAllMatches(filter, signal),
  ]);
  const named = pickArray(unwrap(answer), ['dates_with_matches', 'dates', 'match_dates']).map((day) =>
    typeof day === 'string' ? dayOf(day) : '',
  );
  const dates = new Set([...named, ...matches.map(({ date }) => date)]);
  return { dates: [...dates].filter(Boolean), matches };
}

export async function createMatch(input: MatchInput): Promise<void> {
  await apiClient(`${DASHBOARD}/matches/`, {
    method: 'POST',
    addsRecord: true,
    body: JSON.stringify(matchBody(input)),
  });
}

/** @param match As it is stored. */
export async function updateMatch(match: Match, changes: Partial<MatchInput>): Promise<void> {
  await apiClient(path`/stakeholders_dashboard/matches/${match.id}/`, {
    method: 'PUT',
    body: JSON.stringify(changedBody(match, changes)),
  });
}

export async function deleteMatch(id: string): Promise<void> {
  await apiClient(path`/stakeholders_dashboard/matches/${id}/`, { method: 'DELETE' });
}

export async function getMatchScore(id: string): Promise<MatchScore> {
  return toMatchScore(await ifThere(apiClient(path`/stakeholders_dashboard/matches/${id}/score/`)));
}

/** The first score of a match is another call than its changes. */
export async function saveMatchScore(
  id: string,
  score: Partial<MatchScore>,
  isFirst: boolean,
): Promise<void> {
  await apiClient(path`/stakeholders_dashboard/matches/${id}/score/`, {
    method: isFirst ? 'POST' : 'PATCH',
    addsRecord: isFirst,
    body: JSON.stringify(buildScoreBody(score)),
  });
}

export async function getLineup(id: string): Promise<LineupPlayer[]> {
  return toLineup(await ifThere(apiClient(path`/stakeholders_dashboard/matches/${id}/lineup/`)));
}

/** Everybody who may be chosen. */
export async function getLineupPool(id: string): Promise<LineupPlayer[]> {
  return toLineupPool(await apiClient(path`/stakeholders_dashboard/matches/${id}/lineup/players/`));
}

export interface LineupSave {
  lineup: LineupAssignment;
  isFirst: boolean;
  /** Lets go what is recorded of those who leave the line-up; otherwise the server refuses it. */
  removesStats?: boolean;
}

export async function saveLineup(
  id: string,
  { lineup, isFirst, removesStats = false }: LineupSave,
): Promise<void> {
  const rows = (ids: readonly string[], position_type: string) =>
    ids.map((player) => ({ player: Number(player), position_type }));
  await apiClient(path`/stakeholders_dashboard/matches/${id}/lineup/`, {
    method: isFirst ? 'POST' : 'PATCH',
    addsRecord: isFirst,
    body: JSON.stringify({
      lineup: [...rows(lineup.primary, 'Primary'), ...rows(lineup.substitute, 'Substitute')],
      confirm_remove_stats: removesStats,
    }),
  }).catch((failure: unknown) => {
    throw asRemoveStatsError(failure);
  });
}

export async function downloadBulkTemplate(): Promise<void> {
  const answer = unwrap(await apiClient(`${DASHBOARD}/matches/bulk/template/`));
  const url = pickString(answer, ['file_url']);
  if (!url) throw new Error(translator.t('fixtures.noTemplate'));
  await downloadAndShare(url, {
    name: pickString(answer, ['filename'], 'matches_bulk_template.xlsx'),
    dialogTitle: translator.t('fixtures.template'),
  });
}

/** Gives what the club says of the matches that it left out, though it took the sheet. */
export async function bulkUploadMatches(file: PickedFile): Promise<ApiError | null> {
  const form = new FormData();
  appendFile(form, 'file', file);
  const address = `${DASHBOARD}/matches/bulk/create/`;
  const answer = await apiClient(address, { method: 'POST', addsRecord: true, isSheet: true, body: form });
  const errorsOf = (part: unknown) => flattenErrors(asRecord(part)?.errors, '', '');
  const errors = errorsOf(answer) || errorsOf(unwrap(answer));
  return errors ? new ApiError(errors, 200, answer) : null;
}

const LOOKUP_KEYS = ['results', 'data', 'items'];

/** These two take the sport in brackets of their own. */
async function readSides(list: string, sportId: string): Promise<NamedOption[]> {
  const answer = await apiClient(`${DASHBOARD}/${list}/?sports=[${encodeURIComponent(sportId)}]`);
  return toOptions(
    extractList(answer, LOOKUP_KEYS),
    ['id'],
    (row) => pickString(row, ['name']) || pickNamed(row, ['team', 'player']),
  );
}

export const getTeamsBySport = (sportId: string) => readSides('teams-by-sport', sportId);
export const getPlayersLookup = (sportId: string) => readSides('players-lookup', sportId);

async function readCompetitions(list: string, sportId: string): Promise<MatchCompetitionOption[]> {
  const answer = await apiClient(`${DASHBOARD}/matches/${list}/${queryString({ sport_id: sportId })}`);
  return toCompetitions(extractList(answer, LOOKUP_KEYS));
}

export const getMatchLeagues = (sportId: string) => readCompetitions('leagues', sportId);
export const getMatchChampionships = (sportId: string) => readCompetitions('championships', sportId);

const orNull = (text: string | undefined) => (text === undefined ? undefined : text || null);

const matchBody = (input: Partial<MatchInput>) => ({
  sport: input.sportId || undefined,
  team: orNull(input.teamId),
  player: orNull(input.playerId),
  opponent: orNull(input.opponentId),
  type: input.type || undefined,
  league: orNull(input.leagueId),
  championship: orNull(input.championshipId),
  location_type: input.locationType || undefined,
  court: orNull(input.courtId),
  location: orNull(input.venue),
  date: input.date || undefined,
  time: input.startTime || undefined,
  duration: input.durationHours || undefined,
});

/** The club takes a match as a whole: what isn't changed goes back as it was read, else as the club has it. */
function changedBody({ stored, ...match }: Match, changes: Partial<MatchInput>) {
  const read = Object.entries(matchBody({ ...match, durationHours: undefined }));
  const kept = {
    ...Object.fromEntries(read.map(([field, value]) => [field, value || stored[field]])),
    // These can't be emptied.
    type: match.type || undefined,
    location_type: match.locationType || undefined,
    // A rival that isn't on the club's list has a name alone.
    opponent: match.opponentId || null,
    opponent_name: changes.opponentId || match.opponentId ? undefined : match.opponent || undefined,
    duration: stored.duration ?? (match.durationHours || undefined),
  };
  return withChanges(kept, matchBody(changes));
}
