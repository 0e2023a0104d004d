/*
 * Maps raw rows to players and athletes, and rewrites either when its star changes. The key lists
 * carry the tolerance for differently named fields: their order decides which one wins when a row
 * has several. The two shapes stay distinct, since code that handles both tells them apart by the
 * fields they have.
 */
import { pickArray, pickString } from '@/core/server/readers';
import { pickDay } from '@/data/shared/readers';
import { firstGiven, namesOf, personName, rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

import { measure, namedId, namedValue, sportName } from './readers';

/** What the lists of players and athletes can be narrowed to. */
export interface PlayerFilters {
  search?: string;
  sports?: string[];
  teams?: string[];
  /** By their English names. */
  countries?: string[];
  branches?: string[];
  starCategories?: string[];
  gender?: string | null;
  sortBy?: 'asc' | 'desc' | null;
  isActive?: boolean | null;
}

/**
 * Unlike an athlete's, the category is an empty text when there is none, and it comes with the id
 * that star filters use.
 */
export interface Player extends RowId {
  name: string;
  phone: string;
  sport: string;
  sports: string[];
  starred: boolean;
  category: string;
  categoryId: string;
  /**
   * Either sign is enough: a `status` of "active" in any case, or a truthy `is_active`. A row with
   * "inactive" and `is_active: true` therefore counts as active.
   */
  active: boolean;
  imageUrl: string;
}

/** A row of the athletes' roster; what is missing shows as "—". */
export interface Athlete extends RowId {
  name: string;
  sport: string;
  phone: string;
  dob: string;
  nationalId: string;
  gender: string;
  category: string;
  height: string;
  weight: string;
  starred: boolean;
  imageUrl: string;
}

/** Without `player_id`: in the lists of the club's people that is the number that people read. */
const PLAYER_ID_KEYS = ['id', 'player_user_id', 'user_id', 'pk'];
export const PHONE_KEYS = ['phone', 'mobile', 'phone_number'];
export const IMAGE_KEYS = ['icon_url', 'image_url', 'image', 'profile_image', 'photo', 'avatar'];
export const CATEGORY_KEYS = ['star_category', 'category', 'star', 'category_name'];
/**
 * `star_category` may be a record, a bare id or a name. A name yields no id, so the reading moves
 * on to `star_category_id` and the rest.
 */
export const CATEGORY_ID_KEYS = ['star_category', 'star_category_id', 'category_id', 'category'];
export const STAR_KEYS = ['is_starred', 'is_star', 'starred', 'is_favorite'];

export function toPlayer(row: unknown, position: number): Player {
  const sport = sportName(row);
  // The single sport and the list fill in for each other: `{ sport: { name: 'Judo' } }` gives the
  // list `['Judo']`, and a row with the list alone takes its first name as `sport`.
  const sports = namesOf(pickArray(row, ['sports', 'sports_list']));
  return {
    ...rowId(row, PLAYER_ID_KEYS, position),
    name: personName(row),
    phone: pickString(row, PHONE_KEYS),
    sport,
    sports: sports.length > 0 || !sport ? sports : [sport],
    starred: Boolean(firstGiven(row, STAR_KEYS)),
    category: namedValue(row, CATEGORY_KEYS),
    categoryId: namedId(row, CATEGORY_ID_KEYS),
    active: pickString(row, ['status']).toLowerCase() === 'active' || Boolean(firstGiven(row, ['is_active'])),
    imageUrl: pickString(row, IMAGE_KEYS),
  };
}

const NATIONAL_ID_KEYS = [
  'emirates_id',
  'national_id',
  'nid',
  'nationalId',
  'national_number',
  'identity_number',
  'id_number',
];
const ROSTER_CATEGORY_KEYS = ['star_category', 'category', 'cat', 'player_category', 'category_name', 'star'];

/**
 * Birth day, national id, gender, category, height and weight fall back to "—", but phone, sport
 * and image stay empty texts, so test those for emptiness instead.
 */
export function toAthlete(row: unknown, position: number): Athlete {
  return {
    ...rowId(row, ['id', 'user_id', 'pk', 'uuid'], position),
    name: personName(row),
    sport: sportName(row),
    phone: pickString(row, [...PHONE_KEYS, 'contact_number']),
    dob: pickDay(row, ['date_of_birth', 'dob', 'birthdate', 'birth_date']) || '—',
    nationalId: namedValue(row, NATIONAL_ID_KEYS) || '—',
    gender: namedValue(row, ['gender', 'sex']) || '—',
    category: namedValue(row, ROSTER_CATEGORY_KEYS) || '—',
    height: measure(row, ['height', 'height_cm'], 'cm'),
    weight: measure(row, ['weight', 'weight_kg'], 'kg'),
    starred: Boolean(firstGiven(row, ['is_star', 'starred', 'is_favorite', 'is_starred'])),
    imageUrl: pickString(row, ROSTER_IMAGE_KEYS),
  };
}

/** The row of a player who has got another star, or none. */
export function withStar<Row extends Player | Athlete>(
  row: Row,
  star: { isStarred: boolean; starCategoryId: string | null },
  category = '',
): Row {
  const starred = star.isStarred;
  // `categoryId` marks the row as a player's. Giving athletes that field would send them down this
  // branch, where an empty category stays empty instead of becoming "—". A null id is stored as an
  // empty text.
  if ('categoryId' in row) return { ...row, starred, category, categoryId: star.starCategoryId ?? '' };
  return { ...row, starred, category: category || '—' };
}

/**
 * Declared below `toAthlete`, which works because the list is read when that function is called;
 * calling it while this module is still loading would throw.
 */
const ROSTER_IMAGE_KEYS = [
  'icon_url',
  'image_url',
  'image',
  'profile_image',
  'profile_picture',
  'photo',
  'avatar',
  'picture',
];
