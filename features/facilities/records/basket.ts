import { asRecord, pickArray, pickId, pickNumber, pickString, unwrap } from '@/core/server/readers';
import { isSet, listIn, oneOf } from '@/data/shared/readers';

import { decimalOf, modeOf } from './catalogue';
import type { BookingMode } from './catalogue';

/** What, where and when, in a basket as on a receipt. */
export interface BookedUnit {
  id: string;
  serviceName: string;
  serviceNameAr: string;
  mode: BookingMode;
  /** The court, the locker, the seat or the trip. */
  unit: string;
  onDate: string;
  fromHour: string;
  toHour: string;
  /** How many go on a trip; 1 for everything else. */
  quantity: number;
  totalPrice: string;
}

/** A unit that is held for the member until it is paid. */
export interface CartItem extends BookedUnit {
  serviceId: string;
  departureId: string;
  /** The name of its category. */
  category: string;
  /** As the server counted when it answered. */
  secondsLeft: number;
  /** One of the member's courses pays for it. */
  isCovered: boolean;
}

export interface FacilityCart {
  items: CartItem[];
  total: string;
  /** The moment from which the seconds run. */
  readAt: number;
}

/** A course that the member has bought. */
export interface MemberPackage {
  id: string;
  packageName: string;
  sessionsTotal: number;
  remaining: number;
  isPaid: boolean;
  isExpired: boolean;
  expiresOn: string;
}

const RECEIPT_STATUSES = ['awaiting_payment', 'confirmed', 'declined'] as const;

export interface Receipt {
  id: string;
  /** What the member says at the desk. */
  number: string;
  total: string;
  status: (typeof RECEIPT_STATUSES)[number];
  paymentMethodCode: string;
  paymentMethodName: string;
  gatewayCode: string;
  gatewayName: string;
  gatewayIsManual: boolean;
  orderReference: string;
  orderStatus: string;
  paidAmount: string;
  declineReason: string;
  createdAt: string;
  lines: BookedUnit[];
}

export interface CheckoutResult {
  receipt: Receipt | null;
  /** Where the payment goes on. */
  paymentUrl: string;
  /** Why it couldn't be started. */
  paymentError: string;
}

const toUnit = (row: unknown, ...units: string[]): BookedUnit => ({
  id: pickId(row, ['id'], ''),
  serviceName: pickString(row, ['service_name'], '—'),
  serviceNameAr: pickString(row, ['service_name_ar']),
  mode: modeOf(row),
  unit: pickString(row, ['court_name', 'locker_code', 'seat_label', ...units]),
  onDate: pickString(row, ['on_date']),
  fromHour: pickString(row, ['from_hour']),
  toHour: pickString(row, ['to_hour']),
  quantity: pickNumber(row, ['quantity']) || 1,
  totalPrice: decimalOf(row, 'total_price'),
});

export function toCart(answer: unknown): FacilityCart {
  const items = pickArray(unwrap(answer), ['items']).map((row) => ({
    ...toUnit(row, 'package_name'),
    serviceId: pickId(row, ['service'], ''),
    departureId: pickId(row, ['departure'], ''),
    category: pickString(row, ['category']),
    secondsLeft: pickNumber(row, ['seconds_left']),
    isCovered: pickId(row, ['paid_with_package'], '') !== '',
  }));
  return { items, total: decimalOf(unwrap(answer), 'total'), readAt: Date.now() };
}

export const toMemberPackages = (answer: unknown): MemberPackage[] =>
  pickArray(unwrap(answer), ['results']).map((row) => ({
    id: pickId(row, ['id'], ''),
    packageName: pickString(row, ['package_name'], '—'),
    sessionsTotal: pickNumber(row, ['sessions_total']),
    remaining: pickNumber(row, ['remaining']),
    isPaid: isSet(row, 'is_paid'),
    isExpired: isSet(row, 'is_expired'),
    expiresOn: pickString(row, ['expires_on']),
  }));

const toReceipt = (row: unknown): Receipt => ({
  id: pickId(row, ['id'], ''),
  number: pickString(row, ['number']),
  total: decimalOf(row, 'total'),
  status: oneOf(RECEIPT_STATUSES, row, 'status', 'awaiting_payment'),
  paymentMethodCode: pickString(row, ['payment_method_code']),
  paymentMethodName: pickString(row, ['payment_method_name']),
  gatewayCode: pickString(row, ['gateway_code']),
  gatewayName: pickString(row, ['gateway_name']),
  gatewayIsManual: isSet(row, 'gateway_is_manual'),
  orderReference: pickString(row, ['order_reference']),
  orderStatus: pickString(row, ['order_status']),
  paidAmount: decimalOf(row, 'paid_amount'),
  declineReason: pickString(row, ['decline_reason']),
  createdAt: pickString(row, ['created_at']),
  lines: listIn(row, 'reservations').map((line) => toUnit(line, 'departure')),
});

/** Those that wait for a payment first, then the newest. */
export const toReceipts = (answer: unknown): Receipt[] =>
  pickArray(unwrap(answer), ['results'])
    .map(toReceipt)
    .sort(
      (a, b) =>
        RECEIPT_STATUSES.indexOf(a.status) - RECEIPT_STATUSES.indexOf(b.status) ||
        b.createdAt.localeCompare(a.createdAt),
    );

export function toCheckoutResult(answer: unknown): CheckoutResult {
  const result = unwrap(answer);
  const receipt = asRecord(asRecord(result)?.receipt);
  return {
    receipt: receipt && toReceipt(receipt),
    paymentUrl: pickString(result, ['payment_url']),
    paymentError: pickString(result, ['payment_error']),
  };
}
