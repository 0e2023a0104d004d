import { apiClient } from '@/core/server/api';
import { unwrap } from '@/core/server/readers';
import { useSessionQuery, useWrite } from '@/data/shared/hooks';
import { useRecordWrite } from '@/data/shared/recordWrites';

import { toPk } from '../desk/codes';
import { getCrmOptions, recordAt, sendCrm } from '../desk/pages';
import { textSent } from '../desk/sent';
import { CRM_SUPPORT, priorityCode, toSupportOptions } from './records';
import type { SupportTicket } from './records';

export const useSupportCategories = (enabled: boolean) =>
  useSessionQuery({
    queryKey: ['crm-support-categories'],
    queryFn: () => getCrmOptions(`${CRM_SUPPORT.path}categories/`, ['categories', 'items', 'data']),
    enabled,
  });

export const useSupportOptions = (enabled: boolean) =>
  useSessionQuery({
    queryKey: ['crm-support-options'],
    queryFn: async () => toSupportOptions(unwrap(await apiClient(`${CRM_SUPPORT.path}options/`))),
    enabled,
  });

/** What the ticket form holds. */
export interface TicketEntries extends Pick<
  SupportTicket,
  'subject' | 'description' | 'priority' | 'categoryId' | 'assigneeId'
> {
  stored?: SupportTicket;
}

export function saveTicket({ stored, ...entries }: TicketEntries): Promise<void> {
  const chosen = (field: 'categoryId' | 'assigneeId') =>
    entries[field] === stored?.[field] ? undefined : toPk(entries[field]);
  const fields = {
    subject: textSent(entries.subject, stored?.subject),
    description: textSent(entries.description, stored?.description),
    priority: entries.priority === stored?.priority ? undefined : priorityCode(entries.priority),
    category: chosen('categoryId'),
    assigned_to: chosen('assigneeId'),
  };
  return stored
    ? sendCrm(recordAt(CRM_SUPPORT, stored.id), 'PATCH', fields)
    : sendCrm(CRM_SUPPORT.path, 'POST', fields);
}

export const useSaveTicket = () => useWrite(saveTicket);

export const useStartTicket = () =>
  useRecordWrite<string, SupportTicket>({
    write: (id) => sendCrm(`${recordAt(CRM_SUPPORT, id)}start-processing/`, 'POST'),
    idOf: (id) => id,
    lists: [CRM_SUPPORT.queryKey],
    toRow: (ticket) => ({ ...ticket, status: 'in_progress' }),
    refetches: [CRM_SUPPORT.queryKey],
  });

export interface Resolution {
  id: string;
  notes: string;
  /** 0 for none. */
  rating: number;
}

export const useResolveTicket = () =>
  useRecordWrite<Resolution, SupportTicket>({
    write: ({ id, notes, rating }) =>
      sendCrm(`${recordAt(CRM_SUPPORT, id)}resolve/`, 'POST', {
        resolution_notes: notes,
        rating: rating || undefined,
      }),
    idOf: ({ id }) => id,
    lists: [CRM_SUPPORT.queryKey],
    toRow: (ticket, { notes, rating }) => ({
      ...ticket,
      status: 'resolved',
      resolutionNotes: notes,
      rating,
    }),
    refetches: [CRM_SUPPORT.queryKey],
  });
