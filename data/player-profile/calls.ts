/*
 * Reads, adds and changes single players on the server. Reading passes raw answers on to
 * `toPlayerProfile` or `toPlayerFormValues`, and writing gets its form data from `playerForm`, so
 * that only addresses, methods and failures are dealt with here. The screen's profile joins two
 * answers, while the edit form opens on the player's own record alone.
 */
import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { asRecord, pickArray, pickFileName, pickString, unwrap } from '@/core/server/readers';
import { queryString } from '@/data/shared/queryString';

import { toPlayerFormValues } from './formValues';
import type { PlayerFormValues } from './formValues';
import { newPlayerForm, playerProfileForm } from './playerForm';
import type { NewPlayerInput, PlayerProfileInput } from './playerForm';
import { toPlayerProfile } from './records';
import type { PlayerProfileData } from './records';

export async function getPlayerProfile(id: string): Promise<PlayerProfileData> {
  const query = queryString({ player_id: id });
  // Both requests run at once. The `catch` sits on the second alone, so only a failed profile
  // rejects the whole.
  const [profile, info] = await Promise.all([
    apiClient(`/stakeholders_dashboard/player-profile/${query}`),
    // It only adds to the profile, which is worth showing without it.
    getPlayerInfo(id).catch(() => null),
  ]);
  return toPlayerProfile(id, asRecord(unwrap(profile)) ?? {}, asRecord(info) ?? {});
}

async function getPlayerInfo(id: string): Promise<unknown> {
  return unwrap(await apiClient(path`/user-generals/player-info/${id}/`));
}

/**
 * A failure isn't swallowed here as it is in `getPlayerProfile`: a form opened on nothing would
 * present empty fields as the player's own.
 */
export async function getPlayerFormValues(id: string): Promise<PlayerFormValues> {
  return toPlayerFormValues(id, await getPlayerInfo(id));
}

/** A document that the server didn't store when its player was added. */
export interface DocumentUploadError {
  file: string;
  error: string;
}

/**
 * The player can be stored although some documents were refused, so those come back as a result
 * instead of an error. An empty list means that none were reported.
 */
export async function addPlayer(input: NewPlayerInput): Promise<DocumentUploadError[]> {
  const answer = await apiClient('/club-manager/add-player/', {
    method: 'POST',
    addsRecord: true,
    body: newPlayerForm(input),
  });
  return pickArray(unwrap(answer), ['document_upload_errors'])
    .map((row) => ({
      file: pickFileName(row, ['file', 'name', 'filename']),
      error: pickString(row, ['error', 'message', 'detail']),
    }))
    .filter(({ file, error }) => file || error);
}

/**
 * An edit counts as adding a record only when it carries documents; a missing list and an empty
 * one both leave it a plain change.
 */
export async function updatePlayerProfile(input: PlayerProfileInput): Promise<void> {
  const body = playerProfileForm(input);
  await apiClient(path`/user-generals/update-player/${input.playerId}/`, {
    method: 'PATCH',
    // They would be there twice.
    addsRecord: !!input.documents?.length,
    body,
  });
}
