import { apiClient, LONG_WORK } from '@/core/server/api';
import { appendFile, dataAddress } from '@/core/server/files';
import type { PickedFile } from '@/core/server/files';
import { path } from '@/core/server/path';
import { pickId, unwrap, pickString } from '@/core/server/readers';
import { onUserChange, whileUserStays } from '@/core/session/userChange';
import type { CompetitionRef, CompetitionStatus, CompetitionType } from '@/data/competitions/types';
import { toOptions } from '@/data/shared/options';
import type { NamedOption } from '@/data/shared/options';
import { queryString } from '@/data/shared/queryString';
import { listIn } from '@/data/shared/readers';
import { translator } from '@/i18n/translator';

import { toAllCapabilities } from './records/capabilities';
import { toCompetition } from './records/competition';
import { toCompetitionList } from './records/lists';
import { toMedia, toSessions } from './records/media';
import type { CompetitionMediaUpload } from './records/media';
import { toCoaches, toIneligible, toKpiSelection, toPodium, toRoster } from './records/people';
import type { IneligiblePlayer } from './records/people';
import { toDeletion, toWarnings } from './records/writes';
import type { CompetitionInput, CompetitionSessionInput, PodiumInput } from './records/writes';

const COMPETITIONS = '/stakeholders_dashboard/competitions/';
/** However long a film is, an hour is enough to send it. */
const FILM = 3_600_000;

const partOf = ({ source, id }: CompetitionRef, part = '') =>
  path`/stakeholders_dashboard/competitions/${source}/${id}/` + part;

const post = (address: string, body: object) =>
  apiClient(address, { method: 'POST', body: JSON.stringify(body) });

export const getCapabilities = async () => toAllCapabilities(await apiClient(`${COMPETITIONS}capabilities/`));

export interface CompetitionFilters {
  type?: CompetitionType;
  search?: string;
}

export const listCompetitions = async (filter: CompetitionFilters, signal?: AbortSignal) =>
  toCompetitionList(await apiClient(COMPETITIONS + queryString({ ...filter }), { signal }));

export const getCompetition = async (ref: CompetitionRef) =>
  toCompetition(await apiClient(partOf(ref)), ref.source);

/** Gives the new one, unless the server doesn't name it. */
export async function createCompetition(input: CompetitionInput): Promise<CompetitionRef | null> {
  const answer = await apiClient(`${COMPETITIONS}add/`, await writing('POST', input));
  const id = pickId(unwrap(answer), ['id']);
  return id === null ? null : { source: 'team', id };
}

export const updateCompetition = async (ref: CompetitionRef, input: CompetitionInput) =>
  toWarnings(await apiClient(partOf(ref), await writing('PATCH', input)));

/** What has a history is only called off, unless that is to go too. */
export const deleteCompetition = async (ref: CompetitionRef, withHistory = false) =>
  toDeletion(
    await apiClient(partOf(ref) + queryString({ with_history: withHistory || undefined }), {
      method: 'DELETE',
    }),
  );

export async function setCompetitionStatus(ref: CompetitionRef, status: CompetitionStatus): Promise<void> {
  await post(partOf(ref, 'status/'), { status });
}

export const getRoster = async (ref: CompetitionRef) => toRoster(await apiClient(partOf(ref, 'players/')));

/** Gives those whom the server didn't take. */
export async function assignPlayers(ref: CompetitionRef, ids: string[]): Promise<IneligiblePlayer[]> {
  const answer = await post(partOf(ref, 'players/'), { player_ids: ids.map(Number) });
  return listIn(unwrap(answer), 'skipped').map(toIneligible);
}

export async function removePlayer(ref: CompetitionRef, id: string): Promise<void> {
  await apiClient(partOf(ref, 'players/') + queryString({ player_id: id }), { method: 'DELETE' });
}

export const getCompetitionCoaches = async (ref: CompetitionRef) =>
  toCoaches(await apiClient(partOf(ref, 'coaches/')));

/** They replace those who were there. */
export async function setCompetitionCoaches(ref: CompetitionRef, ids: string[]): Promise<void> {
  await post(partOf(ref, 'coaches/'), { coach_ids: ids.map(Number) });
}

export const getPodium = async (ref: CompetitionRef) => toPodium(await apiClient(partOf(ref, 'podium/')));

export async function setPodium(ref: CompetitionRef, input: PodiumInput): Promise<void> {
  await post(partOf(ref, 'podium/'), {
    first: input.first.map(Number),
    second: input.second.map(Number),
    third: input.third.map(Number),
    first_opponents: input.firstOpponents.map(Number),
    second_opponents: input.secondOpponents.map(Number),
    third_opponents: input.thirdOpponents.map(Number),
    final_position: input.finalPosition,
  });
}

export const getSessions = async (ref: CompetitionRef) =>
  toSessions(await apiClient(partOf(ref, 'sessions/')));

export async function createSession(ref: CompetitionRef, input: CompetitionSessionInput): Promise<void> {
  const body = toSessionBody(input);
  await apiClient(partOf(ref, 'sessions/'), { method: 'POST', addsRecord: true, body });
}

const sessionIn = (ref: CompetitionRef, id: string) => partOf(ref) + path`sessions/${id}/`;

export async function updateSession(
  ref: CompetitionRef,
  id: string,
  input: CompetitionSessionInput,
): Promise<void> {
  await apiClient(sessionIn(ref, id), { method: 'PATCH', body: toSessionBody(input) });
}

export async function deleteSession(ref: CompetitionRef, id: string): Promise<void> {
  await apiClient(sessionIn(ref, id), { method: 'DELETE' });
}

export const getCompetitionKpis = async (ref: CompetitionRef) =>
  toKpiSelection(await apiClient(partOf(ref, 'kpis/')));

export async function setCompetitionKpis(ref: CompetitionRef, ids: string[]): Promise<void> {
  await post(partOf(ref, 'kpis/'), { kpi_ids: ids.map(Number) });
}

export async function getKpisBySport(sportId: string): Promise<NamedOption[]> {
  const answer = await apiClient(path`/stakeholders_dashboard/teams/kpis-list-by-sport/${sportId}/`);
  const rows = unwrap(answer);
  return toOptions(rows instanceof Array ? rows : [], ['id'], (row) => pickString(row, ['name']));
}

export const getCompetitionMedia = async (ref: CompetitionRef) =>
  toMedia(await apiClient(partOf(ref, 'media/')));

export async function uploadCompetitionMedia(
  ref: CompetitionRef,
  upload: CompetitionMediaUpload,
): Promise<void> {
  const form = new FormData();
  if (upload.kind === 'images') for (const file of upload.files) appendFile(form, 'file', file);
  if (upload.kind === 'videoFile') appendFile(form, 'video_file', upload.file);
  if (upload.kind === 'videoLink') {
    form.append('video', upload.url.trim());
    if (upload.title.trim()) form.append('title', upload.title.trim());
  }
  const timeout = upload.kind === 'videoFile' ? FILM : undefined;
  // Otherwise it would go on for minutes after its user has signed out.
  const line = new AbortController();
  const unwatch = onUserChange(() => line.abort());
  await apiClient(partOf(ref, 'media/'), {
    method: 'POST',
    addsRecord: true,
    body: form,
    timeout,
    signal: line.signal,
  }).finally(unwatch);
}

export async function deleteCompetitionMedia(
  ref: CompetitionRef,
  kind: 'image' | 'video',
  id: string,
): Promise<void> {
  await apiClient(partOf(ref) + path`media/${kind}/${id}/`, { method: 'DELETE' });
}

async function writing(method: string, { image, ...input }: CompetitionInput) {
  const cover = image && (await whileUserStays(readCover(image)));
  const body = JSON.stringify({ ...toBody(input), image: image === null ? '' : cover });
  return { method, addsRecord: method === 'POST', body, timeout: cover ? LONG_WORK : undefined };
}

/** It travels inside the record. */
async function readCover(image: PickedFile): Promise<string> {
  try {
    return await dataAddress(image);
  } catch {
    throw new Error(translator.t('contests.unreadableCover'));
  }
}

/** The server's times have seconds. */
const toSessionBody = (input: CompetitionSessionInput) =>
  JSON.stringify({
    date: input.date,
    start_time: input.startTime ? `${input.startTime}:00` : undefined,
    end_time: input.endTime ? `${input.endTime}:00` : undefined,
    session_type: input.sessionType,
    court: input.courtId === null ? null : numberOf(input.courtId || undefined),
    location: input.location,
    notes: input.notes,
  });

const numberOf = (id: string | undefined) => (id === undefined ? undefined : Number(id));

const toBody = (input: CompetitionInput) => ({
  name: input.name,
  type: input.type,
  sport: numberOf(input.sportId),
  start_date: input.startDate,
  end_date: input.endDate,
  location_type: input.locationScope,
  location: input.location,
  location_coordinates: input.locationCoordinates,
  country: input.country,
  description: input.description,
  branch: numberOf(input.branchId),
  from_hour: input.fromHour,
  to_hour: input.toHour,
  gender: input.gender,
  from_age: input.fromAge,
  to_age: input.toAge,
  category: input.category,
  courts: input.courtIds?.map(Number),
  kpis: input.kpiIds?.map(Number),
  attend_per: input.attendPer,
});
