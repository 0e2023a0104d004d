import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { unwrap } from '@/core/server/readers';
import { queryString } from '@/data/shared/queryString';

import { toAvailability } from './records/availability';
import { toCart, toCheckoutResult, toMemberPackages, toReceipts } from './records/basket';
import { toCatalogue } from './records/catalogue';

/** A unit that somebody has picked. */
export interface CartRequest {
  serviceId: string;
  quantity: number;
  onDate?: string;
  fromHour?: string;
  toHour?: string;
  courtId?: string;
  lockerUnitId?: string;
  seatId?: string;
  departureId?: string;
  responsiblePersonId?: string;
}

export interface AvailabilityQuery {
  date?: string;
  responsiblePersonId?: string;
}

const post = (address: string, body: object) =>
  apiClient(address, { method: 'POST', addsRecord: true, body: JSON.stringify(body) });

/** What isn't given isn't sent. */
const numberOf = (id: string | undefined) => (id ? Number(id) : undefined);

export const getCatalogue = async () => toCatalogue(unwrap(await apiClient('/reservations/catalogue/')));

export async function getAvailability(serviceId: string, { date, responsiblePersonId }: AvailabilityQuery) {
  const asked = queryString({ date, responsible_person: responsiblePersonId });
  return toAvailability(await apiClient(path`/reservations/services/${serviceId}/availability/` + asked));
}

export const getCart = async () => toCart(await apiClient('/reservations/cart/'));

export const addToCart = (request: CartRequest) =>
  post('/reservations/cart/', {
    service: Number(request.serviceId),
    quantity: request.quantity,
    on_date: request.onDate || undefined,
    from_hour: request.fromHour || undefined,
    to_hour: request.toHour || undefined,
    court: numberOf(request.courtId),
    locker_unit: numberOf(request.lockerUnitId),
    seat: numberOf(request.seatId),
    departure: numberOf(request.departureId),
    responsible_person: numberOf(request.responsiblePersonId),
  });

export const removeCartItem = (id: string) =>
  apiClient(path`/reservations/cart/${id}/`, { method: 'DELETE' });

export async function getMyPackages(serviceId: string) {
  const service = /^\d+$/.test(serviceId) ? serviceId : undefined;
  return toMemberPackages(await apiClient(`/reservations/my-packages/${queryString({ service })}`));
}

export const buyPackage = (id: string) => post('/reservations/packages/buy/', { package: Number(id) });

export const checkout = async (paymentMethodId: string) =>
  toCheckoutResult(await post('/reservations/checkout/', { payment_method: Number(paymentMethodId) }));

export const getReceipts = async () => toReceipts(await apiClient('/reservations/receipts/'));
