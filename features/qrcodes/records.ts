import {
  asRecord,
  extractList,
  pickArray,
  pickId,
  pickNamed,
  pickNumber,
  pickString,
  unwrap,
} from '@/core/server/readers';
import { pickDay } from '@/data/attendance/records/dates';
import { firstGiven, namesOf, personName, rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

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

export interface QrCode extends RowId {
  title: string;
  category: string;
  sports: string[];
  fieldsCount: number;
  scans: number;
  isActive: boolean;
  isEditable: boolean;
  createdAt: string;
}

/** A whole tap, as it is read and as it is written. */
export interface QrCodeForm {
  title: string;
  category: string;
  /** Empty until it is chosen: a tap tells only its category's name. */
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

export interface QrOverview {
  totalTaps: number;
  activeTaps: number;
  totalScans: number;
  scansByCategory: { name: string; count: number; pct: number }[];
  recentActivity: (RowId & { name: string; role: string; time: string; tap: string })[];
}

export interface ScanField {
  label: string;
  type: string;
  value: string;
  /** The answers to a question that takes several. */
  values: string[];
  isFile: boolean;
}

export interface QrScan {
  qrTitle: string;
  qrCategory: string;
  playerName: string;
  scannedByName: string;
  teamName: string;
  scannedAt: string;
  preFields: ScanField[];
  postFields: ScanField[];
}

const nameOf = (row: unknown) =>
  pickNamed(row, ['category']) || pickString(row, ['category_display_name', 'category_name']);

export function toQrCode(row: unknown, position: number): QrCode {
  const active = firstGiven(row, ['is_active', 'active']);
  return {
    ...rowId(row, ['id', 'qr_id', 'pk', 'uuid'], position),
    title: pickString(row, ['title', 'name', 'qr_title'], '—'),
    category: nameOf(row),
    sports: namesOf(pickArray(row, ['sports', 'sports_list', 'sport']), ['name', 'sport_name', 'title']),
    fieldsCount:
      pickNumber(row, ['field_count', 'fields_count', 'total_fields']) || pickArray(row, ['fields']).length,
    scans: pickNumber(row, ['scan_count', 'scans_count', 'total_scans', 'scans']),
    isActive: active === undefined ? pickString(row, ['status']).toLowerCase() === 'active' : !!active,
    isEditable: asRecord(row)?.is_editable === undefined || !!asRecord(row)?.is_editable,
    createdAt: pickDay(row, ['created_at', 'created', 'date_created']),
  };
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
  const fields = pickArray(asRecord(tap)?.fields, []);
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
    category: nameOf(tap),
    categoryId: '',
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

export function toQrOverview(answer: unknown): QrOverview {
  const overview = asRecord(unwrap(answer));
  const taps = asRecord(overview?.total_qr_tabs);
  const categories = pickArray(overview, ['scans_by_category', 'categories', 'by_category']).map((row) => ({
    name: pickString(row, ['category', 'name', 'category_name'], '—'),
    count: pickNumber(row, ['count', 'scans', 'total']),
    pct: pickNumber(row, ['percentage', 'pct']),
  }));
  const most = Math.max(1, ...categories.map(({ count }) => count));
  const activity = ['recent_scan_activity', 'recent_activity', 'recent_scans', 'activity', 'scans'];
  return {
    totalTaps: taps
      ? pickNumber(taps, ['total', 'count'])
      : pickNumber(overview, ['total_taps', 'total_qr_codes', 'total']),
    activeTaps: taps
      ? pickNumber(taps, ['active'])
      : pickNumber(overview, ['active_taps', 'active_qr_codes', 'active']),
    totalScans: asRecord(overview?.total_scans)
      ? pickNumber(overview?.total_scans, ['total', 'count'])
      : pickNumber(overview, ['total_scans', 'scans_count']),
    // Without a share of its own a category is measured by the busiest one.
    scansByCategory: categories.map((one) => ({
      ...one,
      pct: one.pct || Math.round((one.count / most) * 100),
    })),
    recentActivity: pickArray(overview, activity).map((row, position) => ({
      ...rowId(row, ['id', 'scan_id', 'pk'], position),
      name:
        typeof row === 'string' ? row : personName(row, ['user_name', 'player_name', 'name', 'full_name']),
      role: pickString(row, ['user_role', 'role', 'user_type']),
      time: pickString(row, ['date_time', 'scanned_at', 'created_at', 'time', 'timestamp', 'date']),
      tap:
        pickString(row, ['qr_tab', 'qr_title', 'tap', 'qr_code_title', 'title', 'qr_name']) ||
        pickNamed(row, ['qr_code', 'qr']),
    })),
  };
}

function toScanField(row: unknown): ScanField {
  const type = pickString(row, ['field_type', 'type']);
  const answer = asRecord(row)?.value;
  const value =
    typeof answer === 'object' || answer === undefined
      ? pickString(answer, ['name', 'label', 'title'])
      : String(answer);
  return {
    label: pickString(row, ['field_label', 'label']),
    type,
    value: Array.isArray(answer) ? '' : value,
    values: Array.isArray(answer)
      ? namesOf(
          answer.map((one) => (typeof one === 'number' ? String(one) : one)),
          ['name', 'full_name', 'label', 'title', 'value'],
        )
      : [],
    isFile: type === 'file_attachment' || /^https?:\/\//.test(value),
  };
}

export function toQrScan(answer: unknown): QrScan {
  const scan = unwrap(answer);
  const fields = pickArray(asRecord(scan), ['field_values', 'fields']);
  const isPost = (row: unknown) => /post/i.test(pickString(row, ['scan_type']));
  return {
    qrTitle: pickString(scan, ['qr_flow_title', 'qr_title', 'title']),
    qrCategory: pickString(scan, ['qr_flow_category', 'category']),
    playerName: pickString(scan, ['player_name']),
    scannedByName: pickString(scan, ['scanned_by_name', 'scanned_by']),
    teamName: pickString(scan, ['team_name']),
    scannedAt: pickString(scan, ['created_at', 'scanned_at', 'date_time']),
    preFields: fields.filter((field) => !isPost(field)).map(toScanField),
    postFields: fields.filter(isPost).map(toScanField),
  };
}

export const toQrCategories = (answer: unknown) =>
  extractList(answer, ['categories', 'results', 'data', 'items']).flatMap((row) => {
    const id = pickId(row, ['id', 'pk']);
    return id === null ? [] : [{ id, name: pickString(row, ['display_name', 'name', 'title'], '—') }];
  });
