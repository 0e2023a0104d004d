import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { readPage } from '@/data/shared/pages';
import { queryString } from '@/data/shared/queryString';

import { fromQrCodeForm, toQrCodeForm } from './records/form';
import type { QrCodeForm } from './records/form';
import { toQrOverview } from './records/overview';
import { toQrScan } from './records/scan';
import { toQrCategories, toQrCode } from './records/tap';

export interface QrCodeFilter {
  search?: string;
  is_active?: boolean;
}

const LISTS = ['qr_codes', 'results', 'data', 'items'];

export const getQrCategories = async () => toQrCategories(await apiClient('/qr_code/categories/'));
export const getQrOverview = async () => toQrOverview(await apiClient('/qr_code/overview/'));

export async function getQrCodes(page: number, filter: QrCodeFilter, signal?: AbortSignal) {
  const query = queryString({ ...filter, page, size: 10 });
  return readPage(await apiClient(`/qr_code/admin/list/${query}`, { signal }), page, {
    keys: LISTS,
    toRow: toQrCode,
    lastPage: 80,
  });
}

export const getQrCodeDetail = async (id: string) =>
  toQrCodeForm(await apiClient(path`/qr_code/detail/${id}/`));
export const getScanDetail = async (id: string) =>
  toQrScan(await apiClient(path`/qr_code/scan/detail/${id}/`));

export const createQrCode = (form: QrCodeForm) =>
  apiClient('/qr_code/create/', {
    method: 'POST',
    addsRecord: true,
    body: JSON.stringify(fromQrCodeForm(form)),
  });
export const updateQrCode = ({ id, input }: { id: string; input: QrCodeForm }) =>
  apiClient(path`/qr_code/update/${id}/`, { method: 'PUT', body: JSON.stringify(fromQrCodeForm(input)) });

export const toggleQrCode = ({ id, isActive }: { id: string; isActive: boolean }) =>
  apiClient(path`/qr_code/update/${id}/`, { method: 'PUT', body: JSON.stringify({ is_active: isActive }) });
export const deleteQrCode = (id: string) => apiClient(path`/qr_code/delete/${id}/`, { method: 'DELETE' });
