/*
 * Reads and writes the club's settings and reads the time zones offered. The two reads and the
 * update unwrap the answer and end in parseClubSettings, so callers get one shape whichever
 * address replied.
 */
import { apiClient } from '@/core/server/api';
import { pickArray, pickString, unwrap } from '@/core/server/readers';
import { appendGiven, appendPicture } from '@/data/shared/forms';

import { parseClubSettings } from './records';
import type { ClubSettings, ClubSettingsInput } from './records';

const SETTINGS = '/stakeholders_dashboard/club-settings/';

export async function getClubSettings(): Promise<ClubSettings> {
  return parseClubSettings(unwrap(await apiClient(SETTINGS)));
}

/** The same about the user's own club, open to everybody. */
export async function getClubConfiguration(): Promise<ClubSettings> {
  return parseClubSettings(unwrap(await apiClient('/user-generals/my-club/')));
}

export async function getAvailableTimezones(): Promise<string[]> {
  const answer = unwrap(await apiClient('/stakeholders_dashboard/available-timezones/'));
  // Zones may come as plain texts or as records, and both end as texts. An entry that yields no
  // text is dropped: 'UTC', { value: 'Asia/Dubai' } and {} give two zones.
  return pickArray(answer, ['timezones', 'results', 'data'])
    .map((zone) =>
      typeof zone === 'string' ? zone : pickString(zone, ['value', 'name', 'label', 'timezone', 'tz']),
    )
    .filter(Boolean);
}

export async function updateClubSettings(input: ClubSettingsInput): Promise<ClubSettings> {
  const body = new FormData();
  // These four go out on every update, even when empty, so the caller has to pass the current text
  // of a field that is not being changed.
  body.append('name', input.name);
  body.append('email', input.email);
  body.append('phone', input.phone);
  body.append('description', input.description);
  appendGiven(body, { language: input.language, timezone: input.timezone });
  appendPicture(body, 'logo', input.logo);
  return parseClubSettings(unwrap(await apiClient(SETTINGS, { method: 'PUT', body })));
}
