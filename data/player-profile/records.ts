/*
 * Joins the club's profile of a player and the player's own record into what the player's screen
 * shows. The two are merged first, and single fields are then read from the result under the
 * different names they may have. Teams, sports and biography entries are read from the profile
 * alone. The merged record goes through `toProfileFields` at the end, which picks up what has no
 * field here.
 */
import { asRecord, pickArray, pickId, pickString } from '@/core/server/readers';
import type { JsonRecord } from '@/core/server/readers';
import { parsePercent } from '@/core/words/numbers';
import { measure, namedId, namedValue, sportName } from '@/data/players/readers';
import { CATEGORY_ID_KEYS, CATEGORY_KEYS, IMAGE_KEYS, PHONE_KEYS, STAR_KEYS } from '@/data/players/records';
import { pickDay } from '@/data/shared/readers';
import { firstGiven, namesOf, personName, rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

import { toBioItem } from './bioItems';
import type { BioItem } from './bioItems';
import { cleanText, toProfileFields } from './extraFields';
import type { ProfileField } from './extraFields';

export interface ProfileTeam extends RowId {
  name: string;
  sport: string;
  /** Percent. */
  progress: number;
}

/** What the player's own screen shows. */
export interface PlayerProfileData {
  id: string;
  /**
   * The number that people know the player by, as opposed to `id`, which the requests use.
   */
  displayId: string;
  name: string;
  imageUrl: string;
  category: string;
  categoryId: string;
  starred: boolean;
  status: string;
  sports: string[];
  phone: string;
  dob: string;
  /**
   * With its unit, as in '150 cm'.
   */
  height: string;
  weight: string;
  gender: string;
  nationality: string;
  branch: string;
  nationalId: string;
  nationalIdExpiry: string;
  passportNumber: string;
  passportExpiry: string;
  biography: string;
  teams: ProfileTeam[];
  championships: BioItem[];
  achievements: BioItem[];
  education: BioItem[];
  extraFields: ProfileField[];
}

/** The club's profile of a player, with what only the player's own record has. */
export function toPlayerProfile(id: string, profile: JsonRecord, info: JsonRecord): PlayerProfileData {
  // When the profile has no `personal_information`, its own top level is taken as the personal
  // fields. The order of the arguments matters: the second record lies over the first.
  const player = mergeProfileRecords(info, asRecord(profile.personal_information) ?? profile);
  // Reads the merged record, and the first key that has a text wins. With `ID: 'P-7'`, the display
  // id is 'P-7' whatever `membership_id` says.
  const text = (...keys: string[]) => pickString(player, keys);
  // No keys are given because the value itself is the list. Where the profile has no such list,
  // the result is empty. `map` passes on the position, from which an entry without an id gets one.
  const bioItems = (kind: string) => pickArray(asRecord(profile.bio_data)?.[kind], []).map(toBioItem);
  return {
    id: pickId(player, ['id', 'player_user_id', 'user_id', 'pk'], id),
    displayId: text('ID', 'player_id', 'display_id', 'code', 'membership_id'),
    name: personName(player),
    imageUrl: pickString(player, IMAGE_KEYS),
    category: namedValue(player, CATEGORY_KEYS),
    categoryId: namedId(player, CATEGORY_ID_KEYS),
    starred: Boolean(firstGiven(player, STAR_KEYS)),
    status: text('status') || (player.is_active ? 'Active' : ''),
    sports: namesOf(pickArray(profile, ['sports', 'sports_list'])),
    phone: pickString(player, PHONE_KEYS),
    dob: pickDay(player, ['date_of_birth', 'dob', 'birthdate']),
    height: measure(player, ['height', 'height_cm'], 'cm'),
    weight: measure(player, ['weight', 'weight_kg'], 'kg'),
    gender: namedValue(player, ['gender', 'sex']),
    nationality: namedValue(player, ['nationality', 'country']),
    branch: namedValue(player, ['branch', 'branch_name', 'local_club']),
    nationalId: text('emirates_id', 'national_id', 'uae_id', 'nid', 'identity_number'),
    nationalIdExpiry: pickDay(player, [
      'emirates_id_expiry',
      'national_id_expiry',
      'emirates_expiry',
      'uae_id_expiry',
    ]),
    passportNumber: text('passport_number', 'passport'),
    passportExpiry: pickDay(player, ['passport_expiry']),
    biography: cleanText(text('biography', 'bio')),
    teams: pickArray(profile, ['teams', 'teams_list']).map(toProfileTeam),
    championships: bioItems('championships'),
    achievements: bioItems('achievements'),
    education: bioItems('education'),
    extraFields: toProfileFields(player),
  };
}

/** Fields that are empty in the profile keep the value of the player's own record. */
function mergeProfileRecords(info: JsonRecord, personal: JsonRecord): JsonRecord {
  // Only undefined, null and '' count as empty. A 0 or false is an answer, so `is_active: false`
  // in the profile has to cover a true in the other record.
  const given = Object.entries(personal).filter(
    ([, value]) => value !== undefined && value !== null && value !== '',
  );
  // The merge goes one level deep: a nested record in the profile replaces the other one whole,
  // and isn't mixed with it.
  return { ...info, ...Object.fromEntries(given) };
}

/**
 * A team without an id is given its position as one. Progress that is missing or can't be read as
 * a percentage becomes 0, so the screen always has a number to draw.
 */
function toProfileTeam(row: unknown, position: number): ProfileTeam {
  return {
    ...rowId(row, ['id', 'team_id', 'pk'], position),
    name: pickString(row, ['name', 'team_name', 'title'], '—'),
    sport: sportName(row),
    progress: parsePercent(firstGiven(row, ['percentage', 'progress', 'completion'])) ?? 0,
  };
}
