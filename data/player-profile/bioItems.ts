/*
 * Turns one loose record from a player's biography into a `BioItem`, whatever names its fields
 * came under. Title, badge and place are read from the entry itself, while subtitle and dates may
 * also come from a nested details record. Each value has a list of keys whose order decides which
 * one wins. Nothing throws for a missing field: texts end up empty.
 */
import { asRecord, pickNumber, pickString } from '@/core/server/readers';
import type { Keys } from '@/core/server/readers';
import { namedValue } from '@/data/players/readers';
import { pickDay } from '@/data/shared/readers';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

/** A championship, an achievement or a school. */
export interface BioItem extends RowId {
  title: string;
  subtitle: string;
  date: string;
  endDate: string;
  badge: string;
  /** The rank that was reached; 0 for none. */
  place: number;
}

const DETAIL_KEYS = ['championship', 'event', 'tournament', 'competition', 'achievement', 'details'];
const RANK_KEYS = ['position', 'rank', 'place', 'standing', 'final_position'];

export function toBioItem(entry: unknown, position: number): BioItem {
  // Some entries carry their details in a record of their own.
  const sources = [entry, ...DETAIL_KEYS.map((key) => asRecord(entry)?.[key])].filter(asRecord);
  // The entry comes first in `sources`, so its own text beats a nested one. `{ championship: {
  // location: 'Giza' } }` has no subtitle itself and gets 'Giza' from the nested record.
  const first = (read: (source: unknown) => string) => sources.map(read).find(Boolean) ?? '';
  const day = (...keys: Keys) => first((source) => pickDay(source, keys));

  const badge = namedValue(entry, [
    'medal',
    'result',
    'status',
    'participation_status',
    'medal_type',
    'rank',
  ]);
  // The first run of digits in a text is the rank, so '2nd place' gives 2. A medal of 'gold' with
  // a numeric `position` of 3 has no digits in its texts, and the number is then read by
  // `pickNumber`.
  const rank = /[0-9]+/.exec(pickString(entry, [...RANK_KEYS, 'championship_result']) || badge);
  return {
    ...rowId(entry, ['id', 'pk'], position),
    title: namedValue(entry, TITLE_KEYS),
    subtitle: first((source) => pickString(source, SUBTITLE_KEYS)),
    date: day(
      'start_date',
      'date',
      'from_date',
      'date_from',
      'achieved_at',
      'graduation_date',
      'created_at',
      'end_date',
    ),
    endDate: day('end_date', 'to_date', 'date_to', 'finish_date'),
    badge,
    place: rank ? Number(rank[0]) : pickNumber(entry, ['place', ...RANK_KEYS]),
  };
}

/**
 * 'type' stands last, so a kind only serves as the title when no name was given.
 */
const TITLE_KEYS = [
  'name',
  'championship_name',
  'title',
  'achievement_name',
  'achievement',
  'championship',
  'tournament_name',
  'event_name',
  'institution',
  'university',
  'type',
];

const SUBTITLE_KEYS = [
  'location',
  'description',
  'address',
  'field',
  'degree',
  'notes',
  'sport_name',
  'sport',
  'country',
];
