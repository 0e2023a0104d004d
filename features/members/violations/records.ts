import { asRecord, extractList, pickNamed, pickNumber, pickString, unwrap } from '@/core/server/readers';
import { toOptions } from '@/data/shared/options';
import type { NamedOption } from '@/data/shared/options';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';
import type { Tone } from '@/shell/uiKit';

/** What a member, or somebody of the family, is reproached with. The screens call it a violation. */
export interface Complaint extends RowId {
  violationType: string;
  /** As the server sends it, and so is the status. */
  severity: string;
  status: string;
  description: string;
  date: string;
  resolutionNotes: string;
  dismissNotes: string;
  /** Whom of the family it is about; empty when it is the member. */
  dependentName: string;
  /** An amount as text. */
  extraFees: string;
}

export interface ComplaintList {
  items: Complaint[];
  /** Of all that the member has; the list may be longer than what is shown. */
  stats: { total: number; open: number; totalExtraFees: number };
}

export interface ComplaintInput {
  memberId: string;
  complaintTypeId: string;
  /** Absent when it is about the member. */
  dependentId?: string;
  severity: Severity;
  description: string;
  extraFees: string;
}

export const SEVERITIES = ['low', 'medium', 'high', 'critical'] as const;
export type Severity = (typeof SEVERITIES)[number];

export function toComplaintTypes(answer: unknown): NamedOption[] {
  const rows = extractList(answer, ['complaint_types', 'types', 'results', 'data', 'items']);
  const nameOf = (row: unknown) => pickString(row, ['name', 'title', 'type', 'label'], '—');
  return toOptions(rows, ['id', 'complaint_type_id', 'pk'], nameOf);
}

export function toComplaints(answer: unknown): ComplaintList {
  const statistics = asRecord(unwrap(answer))?.statistics;
  return {
    items: extractList(answer, ['complaints', 'results', 'data', 'items']).map(toComplaint),
    stats: {
      total: pickNumber(statistics, ['total_complaints']),
      open: pickNumber(statistics, ['open_complaints']),
      totalExtraFees: pickNumber(statistics, ['total_extra_fees']),
    },
  };
}

export function toComplaint(row: unknown, position: number): Complaint {
  return {
    ...rowId(row, ['id', 'complaint_id', 'pk', 'uuid'], position),
    violationType:
      pickNamed(asRecord(row)?.complaint_type, ['name']) ||
      pickString(row, ['complaint_type_name', 'complaint_type', 'violation_type', 'type'], '—'),
    severity: pickString(row, ['severity_level', 'severity', 'priority', 'level']),
    description: pickString(row, ['description', 'details', 'note', 'complaint']),
    status: pickString(row, ['status', 'state'], 'open'),
    date: pickString(row, ['created_at', 'created_date', 'date', 'reported_at']),
    resolutionNotes: pickString(row, ['resolution_notes', 'resolution', 'notes']),
    dismissNotes: pickString(row, ['dismiss_notes']),
    dependentName: pickString(row, ['dependent_name']),
    extraFees: pickString(row, ['extra_fees']),
  };
}

export const isOpen = ({ status }: Complaint): boolean => !/resolve|dismiss|close/i.test(status);

export function severityTone(severity: string): Tone {
  const code = severity.toLowerCase();
  if (code === 'critical' || code === 'high') return 'negative';
  return code === 'medium' ? 'warning' : 'positive';
}
