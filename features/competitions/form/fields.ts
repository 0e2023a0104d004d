import type { Coordinates } from '@/data/branches/records';
import type { CompetitionStatus, CompetitionType, LocationScope } from '@/data/competitions/types';
import { writtenName } from '@/data/shared/rows';
import type { AttendancePer } from '@/data/teams/choices';
import type { PickedPhoto } from '@/shell/uiKit';

import type { CompetitionCapabilities } from '../records/capabilities';
import type { Competition } from '../records/competition';
import type { CompetitionInput } from '../records/writes';

/** What the form of a competition holds; texts and ids are empty until they are given. */
export interface CompetitionFields {
  /** The competition that is edited, as it was read. */
  stored?: Competition;
  cover: PickedPhoto | null;
  /** The stored cover, until it is removed. */
  coverUrl: string | null;
  type: CompetitionType;
  name: string;
  sportId: string;
  startDate: string;
  endDate: string;
  description: string;
  scope: LocationScope;
  location: string;
  pin: Coordinates | null;
  country: string;
  branchId: string;
  courtIds: string[];
  fromHour: string;
  toHour: string;
  category: string;
  gender: string;
  fromAge: string;
  toAge: string;
  attendPer: AttendancePer | '';
  kpiIds: string[];
}

export const NEW_COMPETITION: CompetitionFields = {
  cover: null,
  coverUrl: null,
  type: 'Championship',
  name: '',
  sportId: '',
  startDate: '',
  endDate: '',
  description: '',
  scope: 'Internal',
  location: '',
  pin: null,
  country: '',
  branchId: '',
  courtIds: [],
  fromHour: '',
  toHour: '',
  category: '',
  gender: 'B',
  fromAge: '',
  toAge: '',
  attendPer: '',
  kpiIds: [],
};

const courtsOf = ({ courts }: Competition) => courts.flatMap(({ id, noId }) => (noId ? [] : id));
const ageText = (age: number | null) => (age === null ? '' : String(age));

export const fieldsOf = (competition: Competition): CompetitionFields => ({
  ...NEW_COMPETITION,
  stored: competition,
  coverUrl: competition.imageUrl,
  type: competition.type,
  name: writtenName(competition.name),
  sportId: competition.sport?.id ?? '',
  startDate: competition.startDate,
  endDate: competition.endDate,
  description: competition.description,
  scope: competition.locationScope ?? 'Internal',
  location: competition.location,
  pin: competition.locationCoordinates,
  country: competition.country,
  branchId: competition.branch?.id ?? '',
  courtIds: courtsOf(competition),
  fromHour: competition.fromHour,
  toHour: competition.toHour,
  category: competition.category,
  gender: competition.gender,
  fromAge: ageText(competition.fromAge),
  toAge: ageText(competition.toAge),
});

/** Courts and KPIs belong to their sport. */
export const ofSport = (sportId: string) => ({ sportId, courtIds: [], kpiIds: [] });

/**
 * What a competition is asked for. That follows from what its type may have, from where it takes place, and from
 * whether it is new.
 */
export function questionsFor({ stored, type, scope }: CompetitionFields, may?: CompetitionCapabilities) {
  const venue = may?.hasVenue ?? true;
  const place = (!may?.hasScope && may?.fixedScope) || scope;
  const inClub = venue && place === 'Internal';
  return {
    venue,
    /** Where it takes place, whether or not that can be chosen. */
    place,
    scope: venue && !!may?.hasScope,
    inClub,
    away: venue && !inClub,
    courts: inClub && type !== 'Camp',
    hours: inClub && !!may?.hasTimeWindow,
    country: !inClub && (may?.hasCountry ?? true),
    category: !!may?.hasCategory,
    categoryIsNeeded: !!may?.hasCategory && type === 'League',
    gender: !!may?.hasGender,
    ages: !!may?.hasAgeRange,
    attendance: !stored && !!may?.hasAttendance,
    kpis: !stored && !!may?.hasKpis,
  };
}

export type Questions = ReturnType<typeof questionsFor>;

export const datesFit = ({ startDate, endDate }: CompetitionFields) =>
  startDate !== '' && endDate !== '' && startDate <= endDate;

const hoursFit = ({ fromHour, toHour }: CompetitionFields) => fromHour !== '' && fromHour < toHour;

/** No age is no limit. */
const ageOf = (text: string) => (text.trim() ? Number(text) : null);

export function agesFit({ fromAge, toAge }: CompetitionFields): boolean {
  const [from, to] = [ageOf(fromAge) ?? 0, ageOf(toAge) ?? Infinity];
  return from <= to;
}

export function isComplete(fields: CompetitionFields, asks: Questions): boolean {
  return (
    fields.name.trim() !== '' &&
    fields.sportId !== '' &&
    datesFit(fields) &&
    (!asks.hours || hoursFit(fields)) &&
    (!asks.ages || agesFit(fields)) &&
    (!asks.categoryIsNeeded || fields.category !== '') &&
    (!asks.courts || fields.courtIds.length > 0) &&
    (!asks.inClub || fields.branchId !== '') &&
    (!asks.country || fields.country !== '') &&
    (!asks.attendance || fields.attendPer !== '') &&
    (!asks.kpis || fields.kpiIds.length > 0)
  );
}

const WHEN = ['startDate', 'endDate', 'fromHour', 'toHour'] as const;

export function toCompetitionInput(fields: CompetitionFields, asks: Questions): CompetitionInput {
  const { stored } = fields;
  const before = stored && fieldsOf(stored);
  const isNew = (...names: (keyof CompetitionFields)[]) =>
    !before || names.some((name) => String(before[name]) !== String(fields[name]));
  return {
    name: fields.name.trim(),
    sportId: fields.sportId,
    startDate: fields.startDate,
    endDate: fields.endDate,
    description: fields.description.trim(),
    ...(!stored && { type: fields.type }),
    ...(asks.scope && { locationScope: fields.scope }),
    ...(asks.away && { location: fields.location.trim() }),
    ...(asks.away && (fields.pin || stored?.locationCoordinates) && { locationCoordinates: fields.pin }),
    ...(asks.country && { country: fields.country }),
    ...(asks.inClub && { branchId: fields.branchId }),
    // The courts are booked as they are sent: other days or hours need them again.
    ...(asks.courts && isNew('courtIds', ...WHEN) && { courtIds: fields.courtIds }),
    ...(asks.hours && { fromHour: `${fields.fromHour}:00`, toHour: `${fields.toHour}:00` }),
    ...(asks.category && fields.category && { category: fields.category }),
    ...(asks.gender && { gender: fields.gender }),
    ...(asks.ages && isNew('fromAge') && { fromAge: ageOf(fields.fromAge) }),
    ...(asks.ages && isNew('toAge') && { toAge: ageOf(fields.toAge) }),
    ...(asks.attendance && { attendPer: fields.attendPer === 'Day' ? 'DAY' : 'SESSION' }),
    ...(asks.kpis && { kpiIds: fields.kpiIds }),
    ...(fields.cover && { image: fields.cover }),
    ...(!fields.cover && stored?.imageUrl && !fields.coverUrl && { image: null }),
  };
}

/** What the server will make of the dates of a new one. Its day changes at midnight UTC. */
export function statusFrom({ startDate, endDate }: CompetitionFields, now: Date): CompetitionStatus {
  const today = now.toISOString().slice(0, 10);
  if (startDate > today) return 'SCHEDULED';
  return endDate < today ? 'COMPLETED' : 'ONGOING';
}
