import { asRecord, pickArray, pickString, unwrap } from '@/core/server/readers';
import { namesOf } from '@/data/shared/rows';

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

function toScanField(row: unknown): ScanField {
  const type = pickString(row, ['field_type', 'type']);
  const answer = asRecord(row)?.value;
  const value =
    typeof answer === 'object' || answer === undefined
      ? pickString(answer, ['url', 'name', 'label', 'title', 'value'])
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
