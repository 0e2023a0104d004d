/*
 * Collects the fields of a player's record that have no place of their own on the screen, as rows
 * of label and value. Rows from `related_fields` are added before the record's own fields, and
 * both pass through the same check for known, empty and repeated keys. Values are reduced to plain
 * text first, so whatever can't be shown as text drops out as empty.
 */
import { asRecord, pickArray, pickString } from '@/core/server/readers';
import type { JsonRecord } from '@/core/server/readers';
import { humanised } from '@/core/words/capitals';
import { firstGiven, textOf } from '@/data/shared/rows';

/** What a club keeps of its players beyond the fields that the app knows. */
export interface ProfileField {
  key: string;
  label: string;
  value: string;
}

/** Shown in places of their own, or not meant to be shown. */
const PROFILE_FIELD_KEYS = new Set(
  `id pk user_id player_user_id name full_name first_name last_name username phone mobile phone_number
  date_of_birth dob birthdate height height_cm weight weight_kg gender sex nationality country branch branch_name
  local_club emirates_id national_id uae_id nid identity_number emirates_id_expiry national_id_expiry
  emirates_expiry uae_id_expiry passport_number passport passport_expiry biography bio profile status
  star_category category category_name star_category_id category_id icon icon_url sports team teams country_code
  nationality_code country_iso iso_code phone_code dial_code mobile_code phone_country_code`.split(/\s+/),
);

/**
 * Exceptions to the pattern below, which would skip them for ending in `_id`. They still have to
 * pass `PROFILE_FIELD_KEYS`, which is why `national_id` isn't shown as an extra field.
 */
const EXTRA_FIELD_ALLOW_KEYS = new Set(['membership_id', 'national_id', 'player_id', 'display_id']);
/**
 * Case doesn't matter, so `ID` is skipped like `id`. `team_id`, `photo_url`, `created_at` and
 * `is_captain` are skipped too.
 */
const EXTRA_FIELD_SKIP_PATTERN =
  /^id$|(_id|url|_at)$|^(is_|has_|created|updated|deleted)|image|photo|avatar|password|token|coordinates/i;

export function toProfileFields(record: JsonRecord): ProfileField[] {
  // A map keeps the order in which keys were added, and the first value of a key stays. A related
  // 'school' thus beats a later one and the record's own.
  const fields = new Map<string, ProfileField>();
  const add = (key: string, label: string, value: string) => {
    // Empty values are turned away before the key is taken, so a later row may still fill it.
    if (!key || !value || fields.has(key) || PROFILE_FIELD_KEYS.has(key)) return;
    fields.set(key, { key, label: label || humanised(key), value });
  };

  for (const related of pickArray(record, ['related_fields'])) {
    add(pickString(related, ['key']), pickString(related, ['label']), scalarText(asRecord(related)?.value));
  }
  for (const [key, value] of Object.entries(record)) {
    if (EXTRA_FIELD_SKIP_PATTERN.test(key) && !EXTRA_FIELD_ALLOW_KEYS.has(key)) continue;
    add(key, '', scalarText(value));
  }
  return [...fields.values()];
}

/** Some empty fields come as words. */
export function cleanText(text: string): string {
  const trimmed = text.trim();
  // The whole text has to be such a word: ' N/A ' becomes empty, 'None known' stays.
  return /^(null|undefined|none|n\/a)$/i.test(trimmed) ? '' : trimmed;
}

function scalarText(value: unknown): string {
  // Lists give no text, which also keeps the `related_fields` list itself from becoming a row.
  if (Array.isArray(value)) return '';
  if (asRecord(value)) return textOf(firstGiven(value, ['name', 'title', 'label', 'value']));
  return cleanText(textOf(value));
}
