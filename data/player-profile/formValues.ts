/*
 * Turns the server's record of a player into the values that the edit form starts with. Missing
 * fields become empty texts, empty lists or null for the parent, so the form never has to deal
 * with an undefined value. Sports and teams get their ids through `rowId`, and everything else is
 * read directly from the answer.
 */
import { asRecord, pickArray, pickId, pickString } from '@/core/server/readers';
import type { NamedOption } from '@/data/shared/options';
import { pickDay } from '@/data/shared/readers';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

/** A player's stored record, as the form opens on it. */
export interface PlayerFormValues {
  id: string;
  name: string;
  imageUrl: string;
  dateOfBirth: string;
  /** Empty where the club's word isn't known. */
  gender: 'M' | 'F' | '';
  height: string;
  weight: string;
  biography: string;
  phone: string;
  /**
   * Derived from the phone number: a record without one counts as having no account.
   */
  hasAccount: boolean;
  parent: NamedOption | null;
  sports: (RowId & { name: string })[];
  teams: (RowId & { name: string; sportId: string })[];
  nationality: string;
  email: string;
  /**
   * Only a real `true` counts; the text 'true' gives false.
   */
  isClubMember: boolean;
  membershipId: string;
  nationalId: string;
  nationalIdExpiry: string;
  passportNumber: string;
  passportExpiry: string;
}

/**
 * `id` is what was asked for, and is used when the answer doesn't have one.
 */
export function toPlayerFormValues(id: string, answer: unknown): PlayerFormValues {
  // Takes texts only: a height that comes as the number 170 leaves the field empty.
  const text = (...keys: string[]) => pickString(answer, keys);
  const record = asRecord(answer);
  const parent = asRecord(record?.parent);
  return {
    id: pickId(answer, ['id'], id),
    name: text('name'),
    imageUrl: text('icon_url', 'icon'),
    dateOfBirth: pickDay(answer, ['dob']),
    gender: genderOf(text('gender')),
    height: text('height'),
    weight: text('weight'),
    biography: text('profile'),
    phone: text('phone'),
    hasAccount: text('phone') !== '',
    parent: parent && { id: pickId(parent, ['id'], ''), name: pickString(parent, ['name']) },
    sports: pickArray(answer, ['sports']).map(named),
    teams: pickArray(answer, ['team', 'teams']).map((team, position) => ({
      ...named(team, position),
      sportId: pickId(asRecord(team)?.sport, ['id'], ''),
    })),
    nationality: text('nationality'),
    email: text('email'),
    isClubMember: record?.is_club_member === true,
    membershipId: text('membership_id'),
    nationalId: text('national_id'),
    nationalIdExpiry: pickDay(answer, ['national_id_expiry']),
    passportNumber: text('passport_number'),
    passportExpiry: pickDay(answer, ['passport_expiry']),
  };
}

function genderOf(word: string): 'M' | 'F' | '' {
  // Only the beginning is compared, so 'F', 'female' and 'Girl' all give 'F'. A word that fits
  // neither pattern gives an empty text instead of a guess.
  if (/^(f|girl|أنث)/i.test(word)) return 'F';
  return /^(m|boy|ذكر)/i.test(word) ? 'M' : '';
}

/**
 * The position is passed on because `rowId` makes an id from it for a row that has none.
 */
const named = (row: unknown, position: number) => ({
  ...rowId(row, ['id'], position),
  name: pickString(row, ['name']),
});
