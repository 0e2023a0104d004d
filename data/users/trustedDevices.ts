import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { pickString } from '@/core/server/readers';
import { useSessionQuery, useWrite } from '@/data/shared/hooks';
import { queryString } from '@/data/shared/queryString';
import { listIn } from '@/data/shared/readers';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

/** Where somebody signs in without a code. */
export interface TrustedDevice extends RowId {
  label: string;
  lastUsed: string;
}

const TRUSTED_DEVICES_KEY = ['trusted-devices'];

/** The user's own where nobody is named; empty text while it isn't known whose. */
export function useTrustedDevices(userId?: string) {
  return useSessionQuery({
    queryKey: [...TRUSTED_DEVICES_KEY, userId ?? 'own'],
    queryFn: () => (userId === undefined ? getMyTrustedDevices() : getTrustedDevices(userId)),
    enabled: userId !== '',
  });
}

export const useMyTrustedDevices = () => useTrustedDevices();

/** Of one device, or without an id of all. */
export const useRevokeTrustedDevice = (userId: string) =>
  useWrite((id: string | undefined) => revokeTrustedDevice(userId, id), {
    heard: 'form.deleted',
    refetches: [TRUSTED_DEVICES_KEY],
    lasts: true,
  });

export async function getTrustedDevices(userId?: string): Promise<TrustedDevice[]> {
  const answer = await apiClient(`/user-generals/trusted-devices/${queryString({ user_id: userId })}`);
  return listIn(answer, 'results').map((row, position) => ({
    ...rowId(row, ['id'], position),
    label: pickString(row, ['label']),
    lastUsed: pickString(row, ['last_used']),
  }));
}

export const getMyTrustedDevices = () => getTrustedDevices();

/** Signs the person out there. */
export async function revokeTrustedDevice(userId: string, id?: string): Promise<void> {
  const device = id === undefined ? '' : path`${id}/`;
  await apiClient(`/user-generals/trusted-devices/${device}${queryString({ user_id: userId })}`, {
    method: 'DELETE',
  });
}
