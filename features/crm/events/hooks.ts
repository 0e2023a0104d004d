import type { IsoDate } from '@/core/dates/dateValues';
import { addDays } from '@/core/dates/weeks';
import { useSessionQuery, useWrite } from '@/data/shared/hooks';
import { useRecordWrite } from '@/data/shared/recordWrites';

import { toIsoDateTime, toPk } from '../desk/codes';
import { getCrmOptions, recordAt, saveCrm, sendCrm } from '../desk/pages';
import type { Saved } from '../desk/sent';
import { CRM_EVENTS, CRM_REGISTRATIONS, DAY_END } from './records';
import type { CrmEvent, EventRegistration } from './records';

export const useEventTypes = () =>
  useSessionQuery({
    queryKey: ['crm-event-types'],
    queryFn: () => getCrmOptions(`${CRM_EVENTS.path}types/`, ['event_types', 'types', 'items', 'data']),
  });

/** What the event form holds. */
export interface EventEntries extends Pick<
  CrmEvent,
  'title' | 'description' | 'typeId' | 'startDate' | 'startTime' | 'endDate' | 'endTime' | 'location'
> {
  stored?: CrmEvent;
  /** Where it began before its start was cleared: the next one keeps its length. */
  clearedStart?: IsoDate;
  capacity: string;
  fee: string;
}

type Days = Pick<EventEntries, 'startDate' | 'clearedStart' | 'endDate'>;

/** An event that is moved takes its end along, and keeps its length. */
export function movedTo(date: IsoDate, { startDate, clearedStart = '', endDate }: Days): Days {
  const before = startDate || clearedStart;
  if (!date) return { startDate: date, clearedStart: before, endDate };
  const nights = (Date.parse(endDate) - Date.parse(before)) / 86_400_000;
  const end = nights >= 0 ? addDays(date, nights) : endDate;
  return { startDate: date, clearedStart: undefined, endDate: end < date ? '' : end };
}

/** An event as it is written. */
export function eventFields({ stored, ...entries }: EventEntries) {
  const { startDate, capacity } = entries;
  const lastDay = entries.endDate || startDate;
  const start = toIsoDateTime(startDate, entries.startTime) ?? '';
  const end = toIsoDateTime(lastDay, entries.endTime || (lastDay > startDate ? DAY_END : '')) ?? '';
  return {
    name_en: entries.title.trim(),
    description: entries.description.trim(),
    location: entries.location.trim(),
    event_type_id: toPk(entries.typeId),
    capacity: capacity || stored ? Number(capacity) : undefined,
    ticket_price: Number(entries.fee),
    from_datetime: start,
    // One without an end ends when it begins, not at midnight before.
    to_datetime: end > start ? end : start,
  };
}

export const saveEvent = (event: Saved) => saveCrm(CRM_EVENTS, event);

export const useSaveEvent = () => useWrite(saveEvent);

export const useRegisterForEvent = () =>
  useRecordWrite<string, CrmEvent>({
    write: (id) => sendCrm(`${recordAt(CRM_EVENTS, id)}register/`, 'POST'),
    idOf: (id) => id,
    lists: [CRM_EVENTS.queryKey],
    toRow: (event) =>
      event.isRegistered
        ? event
        : { ...event, isRegistered: true, registeredCount: event.registeredCount + 1 },
    refetches: [CRM_EVENTS.queryKey, CRM_REGISTRATIONS.queryKey],
  });

export const useCollectPayment = () =>
  useRecordWrite<string, EventRegistration>({
    write: (id) => sendCrm(`${recordAt(CRM_REGISTRATIONS, id)}collect-payment/`, 'POST', {}),
    idOf: (id) => id,
    lists: [CRM_REGISTRATIONS.queryKey],
    toRow: (registration) => ({ ...registration, paymentStatus: 'paid' }),
    refetches: [CRM_EVENTS.queryKey, CRM_REGISTRATIONS.queryKey],
  });
