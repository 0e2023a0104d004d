/*
 * Reads the server's list of categories, each with its services and their packages, into the types
 * that the app shows. toCatalogue starts at the top and each reader calls the one for the level
 * below. Categories and packages are sorted before they are read, and rows without an id are
 * dropped at each level. The readers modeOf, decimalOf and withIds also serve the availability,
 * and the first two the basket.
 */
import { asRecord, pickArray, pickId, pickNumber, pickNumberOrNull, pickString } from '@/core/server/readers';
import { listIn, oneOf, textOrNull } from '@/data/shared/readers';

/** How a service is booked: hours on courts, shared times, lockers, seats, or the departures of a trip. */
export const BOOKING_MODES = ['court', 'slot', 'locker', 'seat', 'date'] as const;
export type BookingMode = (typeof BOOKING_MODES)[number];

/** What can be chosen by name. */
export interface NamedChoice {
  id: string;
  name: string;
  nameAr: string;
}

export interface OfferedPackage extends NamedChoice {
  sessions: number;
  validDays: number;
  price: string;
  cancelCutoffHours: number | null;
}

export interface FacilityService extends NamedChoice {
  price: string;
  mode: BookingMode;
  branchName: string;
  rentalPeriod: 'day' | 'month' | 'year';
  responsiblePeople: NamedChoice[];
  image: string;
  /** Courses on sale. */
  packages: OfferedPackage[];
}

export interface FacilityCategory extends NamedChoice {
  color: string | null;
  /**
   * Kept in seconds, though the server names minutes.
   */
  holdSeconds: number;
  bookingWindowDays: number | null;
  paymentMethods: NamedChoice[];
  services: FacilityService[];
}

export const modeOf = (row: unknown): BookingMode => oneOf(BOOKING_MODES, row, 'mode', 'court');

/** An amount as the server writes it. It is never reckoned with. */
export function decimalOf(row: unknown, ...keys: string[]): string {
  // The keys are tried in turn, and the first number or non-empty value wins. A number counts even
  // when it is 0: with full_price '' and price 0 the result is '0', not ''. A value that is
  // neither text nor number ends the search and gives ''.
  const record = asRecord(row);
  const found = keys.map((key) => record?.[key]).find((value) => typeof value === 'number' || value);
  return typeof found === 'number' || typeof found === 'string' ? String(found) : '';
}

/** What has no id can't be asked for, so nobody is offered it. */
export const withIds = <Row extends { id: string }>(rows: Row[]): Row[] => rows.filter(({ id }) => id !== '');

const toChoice = (row: unknown): NamedChoice => ({
  id: pickId(row, ['id'], ''),
  name: pickString(row, ['name']),
  nameAr: pickString(row, ['name_ar']),
});

/** What has no order of its own keeps its place. */
const inOrder = <Row>(
  rows: unknown[],
  read: (row: unknown) => Row,
  compare: (one: unknown, other: unknown) => number = () => 0,
): Row[] =>
  rows
    .map((row, place) => ({ row, order: pickNumber(row, ['order'], place) }))
    .sort((a, b) => a.order - b.order || compare(a.row, b.row))
    .map(({ row }) => read(row));

/**
 * Settles only a tie between two packages whose order is the same; without it they would stay as
 * the server sent them.
 */
const byName = (one: unknown, other: unknown) =>
  pickString(one, ['name']).localeCompare(pickString(other, ['name']));

/**
 * Only an is_active that is exactly false takes a package off sale; one that lacks the field
 * stays. The filter runs before the ordering, so places are counted among those that remain.
 */
const packagesOf = (service: unknown): OfferedPackage[] =>
  withIds(
    inOrder(
      listIn(service, 'packages').filter((row) => asRecord(row)?.is_active !== false),
      (row) => ({
        ...toChoice(row),
        sessions: pickNumber(row, ['sessions', 'sessions_total']),
        validDays: pickNumber(row, ['valid_days', 'validity_days']),
        price: decimalOf(row, 'price'),
        cancelCutoffHours: pickNumberOrNull(row, ['cancel_cutoff_hours']),
      }),
      byName,
    ),
  );

/**
 * Puts a dash where a category or service has no name. toChoice leaves the name empty instead, as
 * for people and payment methods.
 */
const toOffer = (row: unknown): NamedChoice => ({ ...toChoice(row), name: pickString(row, ['name'], '—') });

const toService = (row: unknown): FacilityService => ({
  ...toOffer(row),
  price: decimalOf(row, 'price'),
  mode: modeOf(row),
  branchName: pickString(row, ['branch_name']),
  rentalPeriod: oneOf(['day', 'month', 'year'], row, 'rental_period', 'day'),
  responsiblePeople: withIds(listIn(row, 'responsible_people').map(toChoice)),
  image: pickString(listIn(row, 'images')[0], ['image', 'url']),
  packages: packagesOf(row),
});

/**
 * A category without a hold time gets 10 minutes, so 600 seconds; one with 15 gets 900.
 */
const toCategory = (row: unknown): FacilityCategory => ({
  ...toOffer(row),
  color: textOrNull(row, 'color'),
  holdSeconds: pickNumber(row, ['hold_timeout_minutes'], 10) * 60,
  bookingWindowDays: pickNumberOrNull(row, ['booking_window_days']),
  paymentMethods: withIds(listIn(row, 'payment_methods').map(toChoice)),
  services: withIds(listIn(row, 'services').map(toService)),
});

/**
 * Ordered first and filtered after, so a category without an id still takes up a place in the
 * count.
 */
export const toCatalogue = (answer: unknown): FacilityCategory[] =>
  withIds(inOrder(pickArray(answer, []), toCategory));
