import type { IsoDate } from '@/core/dates/dateValues';
import { asRecord, pickArray, pickNumber, pickString } from '@/core/server/readers';
import type { NamedOption } from '@/data/shared/options';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

import { knownCode } from '../desk/codes';
import { readDate, readOptions, readRelatedId, readRelatedName, readStatus } from '../desk/readers';
import type { DeskSource } from '../desk/useDeskList';

export interface SupportTicket extends RowId {
  reference: string;
  subject: string;
  description: string;
  /** Codes, which may be none of the app's. */
  status: string;
  priority: string;
  categoryId: string;
  categoryName: string;
  memberName: string;
  assigneeId: string;
  assigneeName: string;
  createdAt: IsoDate;
  resolvedAt: IsoDate;
  resolutionNotes: string;
  /** 1 to 5; 0 for none. */
  rating: number;
}

export const TICKET_STATUSES = ['open', 'in_progress', 'resolved'] as const;
export const TICKET_PRIORITIES = ['low', 'medium', 'high', 'urgent'] as const;
type TicketPriority = (typeof TICKET_PRIORITIES)[number];

/** The names that the server may have for its figures. */
export const TICKET_STATS = {
  total: ['total', 'total_tickets', 'count', 'all'],
  open: ['open', 'open_tickets', 'by_status.open'],
  in_progress: ['in_progress', 'in_progress_tickets', 'processing', 'by_status.in_progress'],
  resolved: ['resolved', 'resolved_tickets', 'closed', 'by_status.resolved'],
};

/** Tickets travel with a code that counts from the most urgent. */
const PRIORITY_CODES: Readonly<Record<TicketPriority, string>> = {
  urgent: 'P1',
  high: 'P2',
  medium: 'P3',
  low: 'P4',
};

const OTHER_NAMES: Readonly<Record<string, TicketPriority>> = { critical: 'urgent', normal: 'medium' };

/** A priority by its code or by any of its names; what is neither stays as it is. */
function priorityOf(name: string): string {
  const byCode = TICKET_PRIORITIES.find((priority) => PRIORITY_CODES[priority].toLowerCase() === name);
  return byCode ?? OTHER_NAMES[name] ?? name;
}

/** What the app doesn't know is one of the club's own, and goes back as it came. */
export function priorityCode(priority: string): string {
  const known = knownCode(TICKET_PRIORITIES, priority);
  return known ? PRIORITY_CODES[known] : priority;
}

export function toSupportTicket(row: unknown, position: number): SupportTicket {
  const record = rowId(row, ['id', 'pk', 'ticket_id'], position);
  const references = ['reference', 'ticket_number', 'ticket_ref', 'code', 'number'];
  return {
    ...record,
    reference: pickString(row, references, record.noId ? '' : record.id),
    subject: pickString(row, ['subject', 'title', 'summary']),
    description: pickString(row, ['description', 'details', 'body', 'message']),
    status: readStatus(row, ['status', 'state'], 'open'),
    priority: priorityOf(readStatus(row, ['priority', 'priority_level'], 'medium')),
    categoryId: readRelatedId(row, ['category', 'category_id']),
    categoryName: readRelatedName(row, ['category', 'category_name', 'category_title']),
    memberName: readRelatedName(row, ['member', 'member_name', 'requester', 'created_by', 'user']),
    assigneeId: readRelatedId(row, ['assignee', 'assigned_to']),
    assigneeName: readRelatedName(row, ['assignee', 'assigned_to', 'assignee_name', 'assigned_to_name']),
    createdAt: readDate(row, ['created_at', 'created', 'submitted_at', 'date']),
    resolvedAt: readDate(row, ['resolved_at', 'closed_at', 'resolution_date']),
    resolutionNotes: pickString(row, ['resolution_notes', 'resolution', 'notes', 'resolution_note']),
    rating: pickNumber(row, ['rating', 'satisfaction_rating', 'score']),
  };
}

export const CRM_SUPPORT: DeskSource<SupportTicket> = {
  queryKey: ['crm-support'],
  path: '/crm/support/',
  keys: ['tickets', 'items', 'data'],
  toRow: toSupportTicket,
};

export interface SupportOptions {
  /** The club's own; empty when it has none. */
  priorities: NamedOption[];
  assignees: NamedOption[];
}

/** How urgent a ticket may be, and who takes care of it. */
export function toSupportOptions(answer: unknown): SupportOptions {
  const record = asRecord(answer);
  const priorities = readOptions(pickArray(record, ['priorities', 'priority', 'priority_options']));
  const known = (text: string) => knownCode(TICKET_PRIORITIES, priorityOf(text.trim().toLowerCase()));
  return {
    priorities: priorities.map(({ id, name }) => ({ id: known(id) ?? known(name) ?? id, name })),
    assignees: readOptions(pickArray(record, ['assignees', 'assignable_users', 'staff', 'users'])),
  };
}
