import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import type { NamedOption } from '@/data/shared/options';
import { queryString } from '@/data/shared/queryString';
import { idSent } from '@/data/shared/rows';

import { toViolations, toViolationTypes } from './records';
import type { ViolationInput, ViolationList } from './records';

const COMPLAINTS = '/stakeholders_dashboard/complaints';
const complaintPath = (id: string) => path`/stakeholders_dashboard/complaints/${id}/`;

export async function getViolationTypes(): Promise<NamedOption[]> {
  return toViolationTypes(await apiClient('/stakeholders_dashboard/complaint-types/list/'));
}

export async function getViolations(memberId: string): Promise<ViolationList> {
  const query = queryString({ member_id: memberId, page: 1, page_size: 50 });
  return toViolations(await apiClient(`${COMPLAINTS}/list/${query}`));
}

export async function createViolation(input: ViolationInput): Promise<void> {
  const { memberId, typeId, dependentId, severity, description, fees } = input;
  const body = JSON.stringify({
    club_member_id: idSent(memberId),
    complaint_about: dependentId ? 'dependent' : 'member',
    complaint_type_id: idSent(typeId),
    severity_level: severity,
    description,
    dependent_id: dependentId && idSent(dependentId),
    extra_fees: fees.trim() || undefined,
  });
  await apiClient(`${COMPLAINTS}/create/`, { method: 'POST', addsRecord: true, body });
}

export async function resolveViolation(id: string, notes: string): Promise<void> {
  const body = JSON.stringify({ resolution_notes: notes });
  await apiClient(`${complaintPath(id)}resolve/`, { method: 'PUT', body });
}

export async function dismissViolation(id: string, notes: string): Promise<void> {
  const body = JSON.stringify({ dismiss_notes: notes.trim() || undefined });
  await apiClient(`${complaintPath(id)}dismiss/`, { method: 'PUT', body });
}

export async function deleteViolation(id: string): Promise<void> {
  await apiClient(`${complaintPath(id)}delete/`, { method: 'DELETE' });
}
