import { asRecord, pickArray, pickNumber, pickString, unwrap } from '@/core/server/readers';
import { toSource, toStatus, toType } from '@/data/competitions/types';
import type { CompetitionSource, CompetitionStatus, CompetitionType } from '@/data/competitions/types';
import { pickDay } from '@/data/shared/readers';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

export interface CompetitionListRow extends RowId {
  source: CompetitionSource;
  name: string;
  type: CompetitionType;
  sportName: string;
  startDate: string;
  endDate: string;
  location: string;
  status: CompetitionStatus;
  imageUrl: string | null;
}

export interface CompetitionList {
  rows: CompetitionListRow[];
  /** Of each type, whichever is listed. */
  totals: Record<CompetitionType, number>;
}

export function toCompetitionList(answer: unknown): CompetitionList {
  const opened = unwrap(answer);
  const total = (type: string) => pickNumber(asRecord(opened), [`total_${type}`]);
  return {
    rows: pickArray(opened, ['results']).map(toListRow),
    totals: { Championship: total('championships'), League: total('leagues'), Camp: total('camps') },
  };
}

const toListRow = (row: unknown, position: number): CompetitionListRow => ({
  ...rowId(row, ['id'], position),
  source: toSource(row),
  name: pickString(row, ['name'], '—'),
  type: toType(row),
  sportName: pickString(asRecord(row)?.sport, ['name']),
  startDate: pickDay(row, ['start_date']),
  endDate: pickDay(row, ['end_date']),
  location: pickString(row, ['location']),
  status: toStatus(row),
  imageUrl: pickString(row, ['image']) || null,
});
