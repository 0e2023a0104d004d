import {
  asRecord,
  pickArray,
  pickBoolean,
  pickId,
  pickNumber,
  pickString,
  unwrap,
} from '@/core/server/readers';
import type { NamedOption } from '@/data/shared/options';
import { listIn } from '@/data/shared/readers';
import { firstGiven, idSent, textOf, userName } from '@/data/shared/rows';

import { categoryOf } from './tap';

/** The kinds of questions, by the server's codes. */
export const FIELD_TYPES = [
  'number',
  'text_field',
  'date',
  'yes_no',
  'single_choice',
  'multi_selection',
  'dropdown',
  'file_attachment',
] as const;
/** Those that come with answers to choose from. */
export const OPTION_FIELD_TYPES = ['single_choice', 'multi_selection', 'dropdown'];

export interface QrField {
  label: string;
  type: string;
  required: boolean;
  options: string[];
  /** Its options as the club has them. They go back so unless the question is edited. */
  given?: unknown;
}

/** A whole tap, as it is read and as it is written. */
export interface QrCodeForm {
  title: string;
  category: string;
  /** Empty until it is chosen, or told: many a tap knows only its category's name. */
  categoryId: string;
  sportIds: string[];
  allowedUserIds: string[];
  allowedPlayerIds: string[];
  /** Both as the club names them: they may have left the sport since. */
  allowedUsers?: NamedOption[];
  allowedPlayers?: NamedOption[];
  /** Empty for no limit. */
  maxPlayers: string;
  isActive: boolean;
  disableMultipleScans: boolean;
  preScanEnabled: boolean;
  preScanFields: QrField[];
  postScanEnabled: boolean;
  postScanFields: QrField[];
}

function toField(row: unknown): QrField {
  const stored = firstGiven(row, ['options', 'choices', 'values']);
  // Records are told by their names alone.
  const given = Array.isArray(stored)
    ? stored.map((one) => pickId(one, ['label', 'value', 'name'], one))
    : stored;
  return {
    label: pickId(row, ['label', 'name', 'title', 'field_label'], ''),
    type: pickString(row, ['field_type', 'type'], 'text'),
    required: pickBoolean(row, ['is_required', 'required']),
    options: pickArray(given, []).map(textOf).filter(Boolean),
    given,
  };
}

/** Whether a question comes after the scan. The flags say it more surely than the words. */
function isPostField(row: unknown): boolean {
  if (firstGiven(row, ['is_pre_scan']) !== undefined) return !pickBoolean(row, ['is_pre_scan']);
  if (pickBoolean(row, ['is_post_scan'])) return true;
  return /post/i.test(pickString(row, ['scan_type', 'scan_stage', 'stage', 'phase']));
}

const idOf = (entry: unknown): string =>
  textOf(entry) || pickId(entry, ['id', 'user_id', 'player_id', 'sport_id', 'pk', 'name'], '');
const idsOf = (value: unknown): string[] => pickArray(value, []).map(idOf).filter(Boolean);
const peopleIn = (value: unknown): NamedOption[] =>
  pickArray(value, []).map((entry) => ({ id: idOf(entry), name: userName(entry) }));

export function toQrCodeForm(answer: unknown): QrCodeForm {
  const tap = unwrap(answer);
  const fields = listIn(tap, 'fields');
  const phase = (...keys: string[]) => pickArray(asRecord(tap), keys);
  const pre = fields.length
    ? fields.filter((field) => !isPostField(field))
    : phase('pre_scan_fields', 'pre_fields');
  const post = fields.length ? fields.filter(isPostField) : phase('post_scan_fields', 'post_fields');
  const limit = pickNumber(tap, ['max_players_to_scan', 'max_players']);
  const sports = idsOf(phase('sports', 'sports_list', 'sport'));
  const users = firstGiven(tap, ['allowed_users', 'assigned_users']);
  const players = firstGiven(tap, ['allowed_players', 'assigned_players']);
  const sport = pickId(tap, ['sport', 'sport_id'], '');
  return {
    title: pickId(tap, ['title', 'name'], ''),
    category: categoryOf(tap),
    categoryId: pickId(asRecord(tap)?.category, ['id', 'pk']) ?? pickId(tap, ['category_id', 'category'], ''),
    sportIds: sports.length || !sport ? sports : [sport],
    allowedUserIds: idsOf(users),
    allowedPlayerIds: idsOf(players),
    allowedUsers: peopleIn(users),
    allowedPlayers: peopleIn(players),
    maxPlayers: limit > 0 ? String(limit) : '',
    isActive: pickBoolean(tap, ['is_active'], true),
    disableMultipleScans: !pickBoolean(
      tap,
      ['enable_multiple_scans'],
      !pickBoolean(tap, ['disable_multiple_scans']),
    ),
    preScanEnabled: pre.length > 0,
    preScanFields: pre.map(toField),
    postScanEnabled: post.length > 0,
    postScanFields: post.map(toField),
  };
}

/** Only some kinds have options. What the club calls otherwise keeps what it has. */
function optionsOf({ type, options, given }: QrField): unknown {
  if (OPTION_FIELD_TYPES.includes(type)) return given ?? options;
  return FIELD_TYPES.some((known) => known === type) ? undefined : given;
}

/** What is sent of a tap: all of it, since it takes the place of what was there. */
export function fromQrCodeForm(form: QrCodeForm) {
  const phase = (fields: readonly QrField[], isPre: boolean) =>
    fields.map((field) => ({
      field_label: field.label,
      field_type: field.type,
      is_required: field.required,
      options: optionsOf(field),
      scan_type: isPre ? 'pre_scan' : 'post_scan',
      is_pre_scan: isPre,
    }));
  return {
    title: form.title.trim(),
    category: Number(form.categoryId) || undefined,
    sport: form.sportIds.map(idSent),
    allowed_users: form.allowedUserIds.map(idSent),
    allowed_players: form.allowedPlayerIds.map(idSent),
    // Nought is no limit.
    max_players_to_scan: Number(form.maxPlayers) || 0,
    is_active: form.isActive,
    enable_multiple_scans: !form.disableMultipleScans,
    fields: [
      ...(form.preScanEnabled ? phase(form.preScanFields, true) : []),
      ...(form.postScanEnabled ? phase(form.postScanFields, false) : []),
    ],
  };
}
