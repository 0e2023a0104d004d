import { asRecord, pickArray, pickId, pickNumber, pickString, unwrap } from '@/core/server/readers';
import { listIn } from '@/data/shared/readers';
import { firstGiven, namesOf } from '@/data/shared/rows';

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
  /** Empty for no limit. */
  maxPlayers: string;
  isActive: boolean;
  disableMultipleScans: boolean;
  preScanEnabled: boolean;
  preScanFields: QrField[];
  postScanEnabled: boolean;
  postScanFields: QrField[];
}

const toField = (row: unknown): QrField => ({
  label: pickString(row, ['label', 'name', 'title', 'field_label']),
  type: pickString(row, ['field_type', 'type'], 'text'),
  required: !!firstGiven(row, ['is_required', 'required']),
  options: namesOf(pickArray(row, ['options', 'choices', 'values']), ['label', 'value', 'name']),
});

/** Whether a question comes after the scan. The flags say it more surely than the words. */
function isPostField(row: unknown): boolean {
  const { is_pre_scan: pre, is_post_scan: post } = asRecord(row) ?? {};
  if (typeof pre === 'boolean' || post === true) return pre !== true;
  return /post/i.test(pickString(row, ['scan_type', 'scan_stage', 'stage', 'phase']));
}

const idsOf = (value: unknown): string[] =>
  pickArray(value, []).flatMap(
    (one) =>
      pickId({ one }, ['one'], '') || pickId(one, ['id', 'user_id', 'player_id', 'sport_id', 'pk'], '') || [],
  );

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
  const sport = pickId(tap, ['sport', 'sport_id'], '');
  const again = asRecord(tap)?.enable_multiple_scans;
  return {
    title: pickString(tap, ['title', 'name']),
    category: categoryOf(tap),
    categoryId: pickId(asRecord(tap)?.category, ['id', 'pk']) ?? pickId(tap, ['category_id', 'category'], ''),
    sportIds: sports.length || !sport ? sports : [sport],
    allowedUserIds: idsOf(firstGiven(tap, ['allowed_users', 'assigned_users'])),
    allowedPlayerIds: idsOf(firstGiven(tap, ['allowed_players', 'assigned_players'])),
    maxPlayers: limit > 0 ? String(limit) : '',
    isActive: firstGiven(tap, ['is_active']) === undefined || !!asRecord(tap)?.is_active,
    disableMultipleScans: typeof again === 'boolean' ? !again : !!asRecord(tap)?.disable_multiple_scans,
    preScanEnabled: pre.length > 0,
    preScanFields: pre.map(toField),
    postScanEnabled: post.length > 0,
    postScanFields: post.map(toField),
  };
}

/** What is sent of a tap: all of it, since it takes the place of what was there. */
export function fromQrCodeForm(form: QrCodeForm) {
  const phase = (fields: readonly QrField[], isPre: boolean) =>
    fields.map(({ label, type, required, options }) => ({
      field_label: label,
      field_type: type,
      is_required: required,
      options: OPTION_FIELD_TYPES.includes(type) ? options : undefined,
      scan_type: isPre ? 'pre_scan' : 'post_scan',
      is_pre_scan: isPre,
    }));
  return {
    title: form.title.trim(),
    category: Number(form.categoryId) || undefined,
    sport: form.sportIds.map(Number),
    allowed_users: form.allowedUserIds.map(Number),
    allowed_players: form.allowedPlayerIds.map(Number),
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
