import { asRecord, pickArray, pickFileName, pickNumber, pickString } from '@/core/server/readers';
import { listIn } from '@/data/shared/readers';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

interface InjuryReport {
  total: number;
  ongoing: number;
  recovered: number;
  injuries: PlayerInjury[];
}

export interface PlayerInjury extends RowId {
  /** What it is, and where. */
  kind: string[];
  severity: string;
  status: string;
  injuryDate: string;
  recoveryDate: string;
  treatment: string;
  special: string;
  description: string;
  notes: string;
  files: InjuryFile[];
}

interface InjuryFile {
  /** Counted from 1. */
  number: number;
  /** Empty for a file that is only an address. */
  name: string;
  url: string;
}

export function toInjuries(answer: unknown): InjuryReport {
  const counts = asRecord(answer);
  const injuries = pickArray(answer, ['injury_records', 'records', 'results']).map(toInjury);
  return {
    total: pickNumber(counts, ['total_injuries']) || injuries.length,
    ongoing: pickNumber(counts, ['ongoing']),
    recovered: pickNumber(counts, ['recovered']),
    injuries,
  };
}

function toInjury(row: unknown, position: number): PlayerInjury {
  const kind = asRecord(row)?.type_and_area;
  return {
    ...rowId(row, ['id', 'pk'], position),
    kind: [
      pickString(kind, ['type', 'injury_type', 'name']),
      pickString(kind, ['area', 'injury_area', 'body_part', 'location']),
    ].filter(Boolean),
    severity: pickString(row, ['severity', 'severity_level']),
    status: pickString(row, ['status', 'injury_status']),
    injuryDate: pickString(row, ['injury_date']),
    recoveryDate: pickString(row, ['recovery_date']),
    treatment: pickString(row, ['treatment', 'treatment_type']),
    special: pickString(row, ['special_treatment']),
    description: pickString(row, ['description']),
    notes: pickString(row, ['medical_notes', 'notes']),
    files: listIn(row, 'files')
      .map((file, index) => ({
        number: index + 1,
        name: pickFileName(file, ['name', 'title', 'file_name']),
        url: typeof file === 'string' ? file : pickString(file, ['url', 'file', 'file_url', 'document_url']),
      }))
      .filter(({ url }) => url !== ''),
  };
}
