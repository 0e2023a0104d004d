import type { IsoDate } from '@/core/dates/dateValues';
import type { TimeOfDay } from '@/core/dates/timeValues';
import { pickArray, pickId, pickNumber, pickString } from '@/core/server/readers';
import { namesOf, rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

import { knownCode } from '../desk/codes';
import { readDate, readFlag, readName, readRelatedName, readStatus, readTime } from '../desk/readers';
import type { DeskSource } from '../desk/useDeskList';

/** Somebody who gives the club their time. */
export interface Volunteer extends RowId {
  name: string;
  email: string;
  phone: string;
  /** A code, which may be none of the app's. */
  status: string;
  sportName: string;
  skills: string[];
  hours: number;
  /** May work with the club's people. */
  cleared: boolean;
  avatarUrl: string;
}

export interface VolunteerShift extends RowId {
  title: string;
  volunteerName: string;
  sportName: string;
  location: string;
  date: IsoDate;
  startTime: TimeOfDay;
  endTime: TimeOfDay;
  hours: number;
  /** A code, which may be none of the app's. */
  status: string;
}

export const VOLUNTEER_STATUSES = ['active', 'inactive'] as const;

/** The names that the server may have for its figures. */
export const VOLUNTEER_STATS = {
  total: ['total', 'total_volunteers', 'count', 'all'],
  active: ['active', 'active_volunteers', 'by_status.active'],
  hours: ['total_hours', 'hours', 'credited_hours'],
};

export const toVolunteer = (row: unknown, position: number): Volunteer => ({
  ...rowId(row, ['id', 'pk', 'volunteer_id'], position),
  name: readName(row, ['volunteer_name', 'name_en']),
  email: pickString(row, ['email', 'email_address']),
  phone: pickId(row, ['phone', 'phone_number', 'mobile'], ''),
  status: stateOf(row),
  sportName: readRelatedName(row, ['sport', 'sport_name']),
  skills: namesOf(pickArray(row, ['skills', 'skill_list', 'volunteer_skills']), [
    'name',
    'title',
    'skill_name',
    'label',
  ]),
  hours: pickNumber(row, ['hours', 'total_hours', 'credited_hours', 'hours_completed']),
  cleared: readFlag(row, ['clearance', 'is_cleared', 'cleared', 'background_check', 'has_clearance']),
  avatarUrl: pickString(row, ['image', 'photo', 'avatar', 'icon_url', 'profile_image']),
});

/** One that the app doesn't know goes back with the clearance, so it stays as it is written. */
function stateOf(row: unknown): string {
  const keys = ['status', 'state'];
  return knownCode(VOLUNTEER_STATUSES, readStatus(row, keys, 'active')) ?? pickString(row, keys);
}

export const toVolunteerShift = (row: unknown, position: number): VolunteerShift => ({
  ...rowId(row, ['id', 'pk', 'shift_id'], position),
  title: readName(row, ['shift_name', 'role', 'position']),
  volunteerName: readRelatedName(row, ['volunteer', 'volunteer_name', 'assigned_to']),
  sportName: readRelatedName(row, ['sport', 'sport_name']),
  location: pickString(row, ['location', 'venue', 'place']),
  date: readDate(row, ['date', 'shift_date', 'start_date', 'starts_at']),
  startTime: readTime(row, ['start_time', 'starts_at', 'from_time']),
  endTime: readTime(row, ['end_time', 'ends_at', 'to_time']),
  hours: pickNumber(row, ['hours', 'duration_hours', 'credited_hours']),
  status: readStatus(row, ['status', 'state'], 'scheduled'),
});

export const CRM_VOLUNTEERS: DeskSource<Volunteer> = {
  queryKey: ['crm-volunteers'],
  path: '/crm/volunteers/',
  keys: ['volunteers', 'items', 'data'],
  toRow: toVolunteer,
};

export const CRM_SHIFTS: DeskSource<VolunteerShift> = {
  queryKey: ['crm-volunteer-shifts'],
  path: '/crm/volunteers/shifts/',
  keys: ['shifts', 'items', 'data'],
  toRow: toVolunteerShift,
};
