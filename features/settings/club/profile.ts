import { whileUserStays } from '@/core/session/userChange';
import { getClubConfiguration, getClubSettings, updateClubSettings } from '@/data/club/calls';
import type { ClubSettings, ClubSettingsInput } from '@/data/club/records';
import { CLUB_CONFIG_QUERY_KEY, CLUB_SETTINGS_QUERY_KEY } from '@/data/club/hooks';
import { useWrite } from '@/data/shared/hooks';

/** What the settings leave empty, the club's own record may have, where it could be read. */
export function completed(settings: ClubSettings, configuration: ClubSettings = settings): ClubSettings {
  const names = Object.keys(settings) as (keyof ClubSettings)[];
  return Object.fromEntries(
    names.map((name) => [name, settings[name] || configuration[name]]),
  ) as unknown as ClubSettings;
}

/** The server takes the profile whole, so the changes are laid over the one that holds at this moment. */
async function saveClubProfile(changes: Partial<ClubSettingsInput>): Promise<void> {
  const [settings, configuration] = await whileUserStays(
    Promise.all([getClubSettings(), getClubConfiguration().catch(() => undefined)]),
  );
  await updateClubSettings({ ...completed(settings, configuration), ...changes });
}

/** Lasts until the profile is read again: what was typed lies over the old one until then. */
export const useUpdateClubSettings = () =>
  useWrite(saveClubProfile, {
    heard: false,
    refetches: [CLUB_SETTINGS_QUERY_KEY, CLUB_CONFIG_QUERY_KEY],
    lasts: true,
  });
