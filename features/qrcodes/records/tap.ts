import {
  asRecord,
  extractList,
  pickArray,
  pickId,
  pickNamed,
  pickNumber,
  pickString,
} from '@/core/server/readers';
import type { NamedOption } from '@/data/shared/options';
import { pickDay } from '@/data/shared/readers';
import { firstGiven, namesOf, rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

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

export const categoryOf = (row: unknown) =>
  pickNamed(row, ['category']) || pickString(row, ['category_display_name', 'category_name']);

export function toQrCode(row: unknown, position: number): QrCode {
  const active = firstGiven(row, ['is_active', 'active']);
  return {
    ...rowId(row, ['id', 'qr_id', 'pk', 'uuid'], position),
    title: pickString(row, ['title', 'name', 'qr_title'], '—'),
    category: categoryOf(row),
    sports: namesOf(pickArray(row, ['sports', 'sports_list', 'sport']), ['name', 'sport_name', 'title']),
    fieldsCount:
      pickNumber(row, ['field_count', 'fields_count', 'total_fields']) || pickArray(row, ['fields']).length,
    scans: pickNumber(row, ['scan_count', 'scans_count', 'total_scans', 'scans']),
    isActive: active === undefined ? pickString(row, ['status']).toLowerCase() === 'active' : !!active,
    isEditable: asRecord(row)?.is_editable === undefined || !!asRecord(row)?.is_editable,
    createdAt: pickDay(row, ['created_at', 'created', 'date_created']),
  };
}

export type QrCategory = NamedOption;

export const toQrCategories = (answer: unknown): QrCategory[] =>
  extractList(answer, ['categories', 'results', 'data', 'items']).flatMap((row) => {
    const id = pickId(row, ['id', 'pk']);
    return id === null ? [] : [{ id, name: pickString(row, ['display_name', 'name', 'title'], '—') }];
  });
