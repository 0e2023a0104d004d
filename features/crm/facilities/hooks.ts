import type { IsoDate } from '@/core/dates/dateValues';
import type { TimeOfDay } from '@/core/dates/timeValues';
import { useSessionQuery, useWrite } from '@/data/shared/hooks';
import { useDeletion, useRecordWrite } from '@/data/shared/recordWrites';
import { idSent } from '@/data/shared/rows';

import { knownCode, toPk } from '../desk/codes';
import { getCrmList, recordAt, saveCrm, sendCrm } from '../desk/pages';
import type { Saved } from '../desk/sent';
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

/** A facility as it is written. */
export function facilityFields({ stored, ...entries }: FacilityEntries) {
  const { capacity } = entries;
  const sport = toPk(entries.sportId);
  return {
    name: entries.name.trim(),
    type: knownCode(FACILITY_TYPES, entries.type),
    sport: sport && [sport],
    location: entries.location.trim() || (stored && ''),
    capacity: capacity || stored ? Number(capacity) : undefined,
    member_price: Number(entries.hourlyRate),
    is_available: entries.available,
  };
}

export const saveFacility = (facility: Saved) => saveCrm(CRM_FACILITIES, facility);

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
