import { padded } from '@/core/words/digits';
import type { Court, CourtInput, DayOverride } from '@/data/courts/records';
import { writtenName } from '@/data/shared/rows';
import { changesIn, isGiven, isKept } from '@/shell/uiKit';
import type { Edited } from '@/shell/uiKit';

/** What the form of a court holds; texts and ids are empty until they are given. */
export interface CourtFields {
  /** The court that is edited, as it was read. */
  stored?: Court;
  name: string;
  nameAr: string;
  branchId: string;
  sportIds: string[];
  maxPerSlot: string;
  opens: string;
  closes: string;
  dayOverrides: DayOverride[];
  /** A weekday that is being entered; complete it counts, added or not, and half entered it would be lost. */
  nextDay: { day: string; from: string; to: string };
  capacity: string;
  indoorOutdoor: string;
  location: string;
  memberPrice: string;
  nonMemberPrice: string;
  slotDurationHours: string;
}

export const NO_DAY = { day: '', from: '', to: '' };

export const NEW_COURT: CourtFields = {
  name: '',
  nameAr: '',
  branchId: '',
  sportIds: [],
  maxPerSlot: '1',
  opens: '',
  closes: '',
  dayOverrides: [],
  nextDay: NO_DAY,
  capacity: '',
  indoorOutdoor: '',
  location: '',
  memberPrice: '',
  nonMemberPrice: '',
  slotDurationHours: '',
};

export const HOURS = Array.from({ length: 24 }, (_, hour) => `${padded(hour)}:00`);

export const fieldsOf = (court: Court): CourtFields => ({
  ...NEW_COURT,
  stored: court,
  name: writtenName(court.name),
  nameAr: court.nameAr,
  branchId: court.branchId,
  sportIds: court.sportIds,
  maxPerSlot: String(court.maxPerSlot),
  opens: court.openingTime,
  closes: court.closingTime,
  dayOverrides: court.dayOverrides,
  capacity: String(court.capacity ?? ''),
  indoorOutdoor: court.indoorOutdoor.toLowerCase(),
  location: court.location,
  memberPrice: court.memberPrice,
  nonMemberPrice: court.nonMemberPrice,
  slotDurationHours: court.slotDurationHours,
});

/** From midnight to midnight is all day; any other hour to itself would be never. */
export const areHours = (opens: string, closes: string): boolean =>
  opens !== '' && closes !== '' && (opens !== closes || opens === '00:00');

export const isBegun = ({ day, from, to }: CourtFields['nextDay']): boolean => day + from + to !== '';

export const isDay = ({ day, from, to }: CourtFields['nextDay']): boolean => day !== '' && areHours(from, to);

/**
 * The weekdays with hours of their own, Monday first. What is being entered may be stored, its answer lost, and a
 * colleague may have entered the same weekday: the user's own comes first.
 */
export const overridesOf = ({ dayOverrides, nextDay }: CourtFields): DayOverride[] => {
  const { day, from, to } = nextDay;
  const entered = isDay(nextDay) ? [{ dayOfWeek: Number(day), from, to }] : [];
  return [...entered, ...dayOverrides]
    .filter(({ dayOfWeek }, place, all) => all.findIndex((one) => one.dayOfWeek === dayOfWeek) === place)
    .sort((one, other) => one.dayOfWeek - other.dayOfWeek);
};

export function isComplete(form: Edited<CourtFields>): boolean {
  const { opens, closes, nextDay } = form.values;
  return (
    isGiven(form, 'name', 'branchId', 'sportIds', 'maxPerSlot') &&
    (areHours(opens, closes) || isKept(form, 'opens', 'closes')) &&
    (!isBegun(nextDay) || isDay(nextDay))
  );
}

export const toInput = (fields: CourtFields): CourtInput => ({
  name: fields.name.trim(),
  nameAr: fields.nameAr.trim(),
  branchId: fields.branchId,
  sportIds: fields.sportIds,
  availableFrom: `${fields.opens}:00`,
  availableTo: `${fields.closes}:00`,
  maxReservationsPerSlot: Number(fields.maxPerSlot),
  dayOverrides: overridesOf(fields).map(({ dayOfWeek, from, to }) => ({
    dayOfWeek,
    from: `${from}:00`,
    to: `${to}:00`,
  })),
  capacity: fields.capacity ? Number(fields.capacity) : null,
  indoorOutdoor: fields.indoorOutdoor,
  location: fields.location.trim(),
  memberPrice: fields.memberPrice.trim(),
  nonMemberPrice: fields.nonMemberPrice.trim(),
  slotDurationHours: fields.slotDurationHours.trim(),
});

/** What is sent of one that is edited. */
export const courtChanges = ({ start, values }: Edited<CourtFields>): Partial<CourtInput> =>
  changesIn(toInput(start), toInput(values), [['availableFrom', 'availableTo']]);
