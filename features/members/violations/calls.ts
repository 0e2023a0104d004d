import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import type { NamedOption } from '@/data/shared/options';
import { queryString } from '@/data/shared/queryString';
import { idSent } from '@/data/shared/rows';

import { toComplaints, toComplaintTypes } from './records';
import type { ComplaintInput, ComplaintList } from './records';

const COMPLAINTS = '/stakeholders_dashboard/complaints';
const complaintPath = (id: string) => path`/stakeholders_dashboard/complaints/${id}/`;

export async function getComplaintTypes(): Promise<NamedOption[]> {
  return toComplaintTypes(await apiClient('/stakeholders_dashboard/complaint-types/list/'));
}

export async function getComplaints(memberId: string): Promise<ComplaintList> {
  const query = queryString({ member_id: memberId, page: 1, page_size: 50 });
  return toComplaints(await apiClient(`${COMPLAINTS}/list/${query}`));
}

export async function createComplaint(input: ComplaintInput): Promise<void> {
  const { memberId, complaintTypeId, dependentId, severity, description, extraFees } = input;
  const body = JSON.stringify({
    club_member_id: idSent(memberId),
    complaint_about: dependentId ? 'dependent' : 'member',
    complaint_type_id: idSent(complaintTypeId),
    severity_level: severity,
    description,
    dependent_id: dependentId && idSent(dependentId),
    extra_fees: extraFees.trim() || undefined,
  });
  await apiClient(`${COMPLAINTS}/create/`, { method: 'POST', addsRecord: true, body });
}

export async function resolveComplaint(id: string, notes: string): Promise<void> {
  const body = JSON.stringify({ resolution_notes: notes });
  await apiClient(`${complaintPath(id)}resolve/`, { method: 'PUT', body });
}

export async function dismissComplaint(id: string, notes: string): Promise<void> {
  const body = JSON.stringify({ dismiss_notes: notes.trim() || undefined });
  await apiClient(`${complaintPath(id)}dismiss/`, { method: 'PUT', body });
}

export async function deleteComplaint(id: string): Promise<void> {
  await apiClient(`${complaintPath(id)}delete/`, { method: 'DELETE' });
}
