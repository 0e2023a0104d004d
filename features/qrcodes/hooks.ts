import { usePagedQuery, useSessionQuery, useWrite } from '@/data/shared/hooks';
import { useDeletion, useRecordWrite } from '@/data/shared/recordWrites';

import {
  createQrCode,
  deleteQrCode,
  getQrCategories,
  getQrCodeDetail,
  getQrCodes,
  getQrOverview,
  getScanDetail,
  toggleQrCode,
  updateQrCode,
} from './calls';
import type { QrCodeFilter } from './calls';
import type { QrCode } from './records/tap';

const QR_QUERY_KEY = ['qr-codes'];
const LIST = [...QR_QUERY_KEY, 'list'];
const OVERVIEW = [...QR_QUERY_KEY, 'overview'];
const detailOf = (id: string) => [...QR_QUERY_KEY, 'detail', id];

export const useQrCategories = () =>
  useSessionQuery({ queryKey: ['qr-categories'], queryFn: getQrCategories });
export const useQrOverview = () => useSessionQuery({ queryKey: OVERVIEW, queryFn: getQrOverview });
export const useQrCodes = (filter: QrCodeFilter) =>
  usePagedQuery({
    queryKey: [...LIST, filter],
    search: filter.search,
    read: (page, signal) => getQrCodes(page, filter, signal),
  });
export const useQrCodeDetail = (id: string) =>
  useSessionQuery({ queryKey: detailOf(id), queryFn: () => getQrCodeDetail(id), enabled: id !== '' });
export const useScanDetail = (id: string) =>
  useSessionQuery({
    queryKey: [...QR_QUERY_KEY, 'scan', id],
    queryFn: () => getScanDetail(id),
    enabled: id !== '',
  });

export const useCreateQrCode = () => useWrite(createQrCode);
export const useUpdateQrCode = () =>
  useRecordWrite({
    write: updateQrCode,
    idOf: ({ id }) => id,
    lists: [LIST],
    toRow: (tap: QrCode, { input: { title, category, isActive } }) => ({ ...tap, title, category, isActive }),
  });
export const useToggleQrCode = () =>
  useRecordWrite<{ id: string; isActive: boolean }, QrCode>({
    write: toggleQrCode,
    idOf: ({ id }) => id,
    lists: [LIST],
    toRow: (tap, { isActive }) => ({ ...tap, isActive }),
    // The list stays as it is: whoever has switched the wrong one finds it there.
    refetches: [OVERVIEW],
  });
export const useDeleteQrCode = () => useDeletion(deleteQrCode, [LIST]);
