/*
 * Holds the rules of the competition form as functions without side effects. fieldsOf turns a
 * stored record into form values, and questionsFor derives from values and capabilities what is
 * asked. Its answers steer both isComplete, which decides whether the form can be saved, and
 * toCompetitionInput, which builds the request. For an edit, competitionChanges builds that
 * request twice, from the start and from the current values, and sends the difference. Questions
 * must therefore be worked out anew whenever type or scope change.
 */
import type { Coordinates } from '@/data/branches/records';
import type { CompetitionStatus, CompetitionType, LocationScope } from '@/data/competitions/types';
import { writtenName } from '@/data/shared/rows';
import type { AttendancePer } from '@/data/teams/choices';
import { changesIn, isGiven, isKept } from '@/shell/uiKit';
import type { Edited, PickedPhoto } from '@/shell/uiKit';

import type { CompetitionCapabilities } from '../records/capabilities';
import type { Competition } from '../records/competition';
import type { CompetitionInput } from '../records/writes';

/** What the form of a competition holds; texts and ids are empty until they are given. */
export interface CompetitionFields {
  /** The competition that is edited, as it was read. */
  stored?: Competition;
  /**
   * A newly picked photo; it takes precedence over coverUrl when the input is built.
   */
  cover: PickedPhoto | null;
  /** The stored cover, until it is removed. */
  coverUrl: string | null;
  type: CompetitionType;
  name: string;
  sportId: string;
  /**
   * Dates are texts such as 2026-03-02, whose order as text is that of the calendar.
   */
  startDate: string;
  endDate: string;
  description: string;
  /** Empty where the stored one isn't known. */
  scope: LocationScope | '';
  location: string;
  /**
   * Null is sent only where the stored competition had coordinates, to remove them.
   */
  pin: Coordinates | null;
  country: string;
  branchId: string;
  courtIds: string[];
  /**
   * Hours and minutes such as 09:00; the seconds are added on sending.
   */
  fromHour: string;
  toHour: string;
  category: string;
  gender: string;
  /**
   * Ages stay as typed, so text that is no number can occur here and is caught by agesFit.
   */
  fromAge: string;
  toAge: string;
  attendPer: AttendancePer | '';
  kpiIds: string[];
}

/**
 * The start of a new form and the base of fieldsOf, so cover, attendPer and kpiIds of a stored
 * competition keep these values. Copies made by spreading share the arrays, which must be replaced
 * and not changed in place.
 */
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

/**
 * Courts marked noId have nothing to send and are dropped, since flatMap flattens the empty array
 * away.
 */
const courtsOf = ({ courts }: Competition) => courts.flatMap(({ id, noId }) => (noId ? [] : id));
/**
 * Only null becomes empty; an age of 0 stays '0'.
 */
const ageText = (age: number | null) => (age === null ? '' : String(age));

/**
 * Keeps the record itself in stored, which later marks the form as an edit and tells whether there
 * was a pin or a cover to remove.
 */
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
  scope: competition.locationScope ?? '',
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
  // Without capabilities a venue is assumed, while scope, hours, category and the other optional
  // questions are off.
  const venue = may?.hasVenue ?? true;
  // A fixed scope counts only where the type offers no choice. A camp fixed to Internal stays in
  // the club even if scope says External; without a fixed scope the value of the form is used.
  const place = (!may?.hasScope && may?.fixedScope) || scope;
  // An empty place makes both this and away false, so neither the branch nor the location is
  // asked.
  const inClub = venue && place === 'Internal';
  const away = venue && place === 'External';
  return {
    venue,
    /** Where it takes place, whether or not that can be chosen. */
    place,
    scope: venue && !!may?.hasScope,
    inClub,
    away,
    courts: inClub && type !== 'Camp',
    hours: inClub && !!may?.hasTimeWindow,
    country: (away || !venue) && (may?.hasCountry ?? true),
    category: !!may?.hasCategory,
    categoryIsNeeded: !!may?.hasCategory && type === 'League',
    gender: !!may?.hasGender,
    ages: !!may?.hasAgeRange,
    attendance: !stored && !!may?.hasAttendance,
    kpis: !stored && !!may?.hasKpis,
  };
}

export type Questions = ReturnType<typeof questionsFor>;

/**
 * Compared as text. A single day, 2026-03-02 to 2026-03-02, fits; an empty date never does.
 */
export const datesFit = ({ startDate, endDate }: CompetitionFields) =>
  startDate !== '' && endDate !== '' && startDate <= endDate;

/**
 * The end must be later, so 09:00 to 09:00 fails. An empty end fails too, because no text sorts
 * before it.
 */
const hoursFit = ({ fromHour, toHour }: CompetitionFields) => fromHour !== '' && fromHour < toHour;

/** No age is no limit. */
const ageOf = (text: string) => (text.trim() ? Number(text) : null);

export function agesFit({ fromAge, toAge }: CompetitionFields): boolean {
  // A missing limit becomes 0 or Infinity, so '12' and '' fit. Text that is no number gives NaN,
  // which passes the ?? and makes the comparison false.
  const [from, to] = [ageOf(fromAge) ?? 0, ageOf(toAge) ?? Infinity];
  return from <= to;
}

/** The courts, which belong to the sport, are booked as they are sent: other days or hours need them again. */
const BOOKING = ['sportId', 'startDate', 'endDate', 'fromHour', 'toHour', 'courtIds'] as const;

export function isComplete(form: Edited<CompetitionFields>, asks: Questions): boolean {
  const { values } = form;
  // Values that don't fit still pass while they are kept as they were, so an old record can be
  // renamed. The scope belongs to the groups about the place because a move raises questions the
  // stored record may never have answered.
  return (
    isGiven(form, 'name', 'sportId') &&
    (datesFit(values) || isKept(form, ...BOOKING, 'scope')) &&
    (!asks.hours || hoursFit(values) || isKept(form, 'fromHour', 'toHour', 'scope')) &&
    (!asks.ages || agesFit(values) || isKept(form, 'fromAge', 'toAge')) &&
    (!asks.categoryIsNeeded || isGiven(form, 'category')) &&
    (!asks.courts || isGiven(form, ['courtIds', ...BOOKING, 'scope'])) &&
    (!asks.inClub || isGiven(form, ['branchId', 'scope'])) &&
    (!asks.country || isGiven(form, ['country', 'scope'])) &&
    (!asks.attendance || isGiven(form, 'attendPer')) &&
    (!asks.kpis || isGiven(form, 'kpiIds'))
  );
}

export function toCompetitionInput(fields: CompetitionFields, asks: Questions): CompetitionInput {
  const { stored, scope } = fields;
  // Spreading false, null or empty text adds no key, so whatever isn't asked stays out of the
  // input. Null is sent on purpose where something stored was removed: the pin, or the cover when
  // no new one was picked.
  return {
    name: fields.name.trim(),
    sportId: fields.sportId,
    startDate: fields.startDate,
    endDate: fields.endDate,
    description: fields.description.trim(),
    ...(!stored && { type: fields.type }),
    ...(asks.scope && scope && { locationScope: scope }),
    ...(asks.away && { location: fields.location.trim() }),
    ...(asks.away && (fields.pin || stored?.locationCoordinates) && { locationCoordinates: fields.pin }),
    ...(asks.country && { country: fields.country }),
    ...(asks.inClub && { branchId: fields.branchId }),
    ...(asks.courts && { courtIds: fields.courtIds }),
    ...(asks.hours && { fromHour: withSeconds(fields.fromHour), toHour: withSeconds(fields.toHour) }),
    ...(asks.category && fields.category && { category: fields.category }),
    ...(asks.gender && { gender: fields.gender }),
    ...(asks.ages && { fromAge: ageOf(fields.fromAge), toAge: ageOf(fields.toAge) }),
    ...(asks.attendance && { attendPer: fields.attendPer === 'Day' ? 'DAY' : 'SESSION' }),
    ...(asks.kpis && { kpiIds: fields.kpiIds }),
    ...(fields.cover && { image: fields.cover }),
    ...(!fields.cover && stored?.imageUrl && !fields.coverUrl && { image: null }),
  };
}

/**
 * Turns '09:00' into '09:00:00'; an empty time becomes undefined instead of ':00'.
 */
const withSeconds = (time: string) => (time ? `${time}:00` : undefined);

/** What is sent of one that is edited. */
export function competitionChanges(
  { start, values }: Edited<CompetitionFields>,
  may?: CompetitionCapabilities,
): CompetitionInput {
  // Each side gets its own questions. With a switch to External the location and country exist
  // only in the new input and so count as changes, even an empty location.
  const inputOf = (fields: CompetitionFields) => toCompetitionInput(fields, questionsFor(fields, may));
  // A change to one member of BOOKING sends the whole group: a new endDate takes sport, start,
  // hours and courts with it.
  return changesIn(inputOf(start), inputOf(values), [BOOKING, ['fromAge', 'toAge']]);
}

/** What the server will make of the dates of a new one. Its day changes at midnight UTC. */
export function statusFrom({ startDate, endDate }: CompetitionFields, now: Date): CompetitionStatus {
  // The ISO text is in UTC, so its first ten characters are the UTC day in the same form as the
  // dates and can be compared with them as text.
  const today = now.toISOString().slice(0, 10);
  if (startDate > today) return 'SCHEDULED';
  return endDate < today ? 'COMPLETED' : 'ONGOING';
}
