import type { IsoDate } from '@/core/dates/dateValues';
import type { TimeOfDay } from '@/core/dates/timeValues';
import { useSessionQuery, useWrite } from '@/data/shared/hooks';
import { useDeletion, useRecordWrite } from '@/data/shared/recordWrites';
import { idSent } from '@/data/shared/rows';

import { knownCode, toPk } from '../desk/codes';
import { getCrmList, recordAt, sendCrm } from '../desk/pages';
import { amountSent, textSent } from '../desk/sent';
import { CRM_BOOKINGS, CRM_FACILITIES, FACILITY_TYPES, toFacilitySlot } from './records';
import type { Facility, FacilityBooking } from './records';

const SLOTS_KEY = ['crm-facility-slots'];

/** When a facility can be had on a day. */
export const useFacilitySlots = (facilityId: string, date: IsoDate) =>
  useSessionQuery({
    queryKey: [...SLOTS_KEY, facilityId, date],
    queryFn: async () => {
      const slots = await getCrmList(
        {
          path: `${recordAt(CRM_FACILITIES, facilityId)}slots/`,
          keys: ['slots', 'available_slots', 'items', 'data'],
          toRow: toFacilitySlot,
        },
        { date },
      );
      return slots.filter(({ startTime, endTime }) => startTime && endTime);
    },
    enabled: facilityId !== '' && date !== '',
  });

/** What the facility form holds. */
export interface FacilityEntries extends Pick<
  Facility,
  'name' | 'type' | 'sportId' | 'location' | 'available'
> {
  stored?: Facility;
  capacity: string;
  hourlyRate: string;
}

export function saveFacility({ stored, ...entries }: FacilityEntries): Promise<void> {
  const { sportId, available } = entries;
  const sport = sportId === stored?.sportId ? undefined : toPk(sportId);
  const fields = {
    name: textSent(entries.name, stored?.name),
    type: entries.type === stored?.type ? undefined : knownCode(FACILITY_TYPES, entries.type),
    sport: sport && [sport],
    location: textSent(entries.location, stored?.location ?? ''),
    capacity: amountSent(entries.capacity, stored?.capacity ?? 0),
    member_price: amountSent(entries.hourlyRate, stored?.hourlyRate),
    is_available: available === stored?.available ? undefined : available,
  };
  return stored
    ? sendCrm(recordAt(CRM_FACILITIES, stored.id), 'PATCH', fields)
    : sendCrm(CRM_FACILITIES.path, 'POST', fields);
}

export const useSaveFacility = () => useWrite(saveFacility);

export const useDeleteFacility = () =>
  useDeletion((id) => sendCrm(recordAt(CRM_FACILITIES, id), 'DELETE'), [CRM_FACILITIES.queryKey]);

export interface BookingInput {
  facilityId: string;
  date: IsoDate;
  startTime: TimeOfDay;
  endTime: TimeOfDay;
  notes: string;
}

export const createBooking = ({ facilityId, date, startTime, endTime, notes }: BookingInput): Promise<void> =>
  sendCrm(CRM_BOOKINGS.path, 'POST', {
    facility: idSent(facilityId),
    date,
    start_time: startTime,
    end_time: endTime,
    notes: notes.trim() || undefined,
  });

export const useCreateBooking = () => useWrite(createBooking);

/** Facilities say whether they are free. */
const BOOKED = [CRM_BOOKINGS.queryKey, CRM_FACILITIES.queryKey, SLOTS_KEY];

interface BookingStatus {
  id: string;
  status: 'confirmed' | 'cancelled';
}

export const useSetBookingStatus = () =>
  useRecordWrite<BookingStatus, FacilityBooking>({
    write: ({ id, status }) => sendCrm(recordAt(CRM_BOOKINGS, id), 'PATCH', { status }),
    idOf: ({ id }) => id,
    lists: [CRM_BOOKINGS.queryKey],
    toRow: (booking, { status }) => ({ ...booking, status }),
    refetches: BOOKED,
  });

export const useCheckIn = () =>
  useRecordWrite<string, FacilityBooking>({
    write: (id) => sendCrm(`${recordAt(CRM_BOOKINGS, id)}check-in/`, 'POST', undefined, false),
    idOf: (id) => id,
    lists: [CRM_BOOKINGS.queryKey],
    toRow: (booking) => ({ ...booking, checkedIn: true }),
    refetches: BOOKED,
  });
