import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { unwrap } from '@/core/server/readers';
import { idOfName } from '@/data/shared/options';
import { readPage } from '@/data/shared/pages';
import type { PageResult } from '@/data/shared/pages';
import { queryString } from '@/data/shared/queryString';
import { getSportsList } from '@/data/sports/calls';

import { memberBody, newMemberBody } from './memberForm';
import type { ClubMemberInput, ClubMemberUpdate } from './memberForm';
import { toClubMember, toClubMemberDetail } from './records';
import type { ClubMember, ClubMemberDetail } from './records';

const MEMBERS = '/stakeholders_dashboard/club-members';
/** Whoever stands behind it is found by a search only. */
export const LAST_PAGE = 50;
const memberPath = (id: string) => path`/stakeholders_dashboard/club-members/${id}/`;

export async function getClubMembers(
  page = 1,
  search = '',
  status = '',
  signal?: AbortSignal,
): Promise<PageResult<ClubMember>> {
  const query = queryString({ page, page_size: 100, search, status });
  return readPage(await apiClient(`${MEMBERS}/list/${query}`, { signal }), page, {
    keys: ['members', 'club_members', 'results', 'data', 'items'],
    toRow: toClubMember,
    lastPage: LAST_PAGE,
  });
}

export async function getClubMemberDetail(id: string): Promise<ClubMemberDetail> {
  return toClubMemberDetail(id, unwrap(await apiClient(memberPath(id))));
}

/** The record for its form, which knows sports by their ids. */
export async function getMemberToEdit(id: string): Promise<ClubMemberDetail> {
  const member = await getClubMemberDetail(id);
  if (member.sportIds) return member;
  const all = await getSportsList();
  return { ...member, sportIds: member.sports.flatMap((name) => Number(idOfName(all, name)) || []) };
}

export async function addClubMember(input: ClubMemberInput): Promise<ClubMember> {
  const body = await newMemberBody(input);
  const answer = await apiClient(`${MEMBERS}/create/`, { method: 'POST', addsRecord: true, body });
  return toClubMember(unwrap(answer), 0);
}

export async function updateClubMember(input: ClubMemberUpdate): Promise<void> {
  await apiClient(`${memberPath(input.id)}update/`, {
    method: 'PATCH',
    // A new dependent's account would be there twice.
    addsRecord: input.dependents?.some((dependent) => dependent.id === undefined),
    body: await memberBody(input),
  });
}

export async function deactivateClubMember(id: string): Promise<void> {
  await apiClient(`${memberPath(id)}deactivate/`, { method: 'PUT' });
}

export async function reactivateClubMember(id: string): Promise<void> {
  await apiClient(`${memberPath(id)}reactivate/`, { method: 'PUT' });
}

export async function renewClubMember(id: string, renewalDate: string): Promise<void> {
  const body = JSON.stringify({ renew_date: renewalDate });
  await apiClient(`${memberPath(id)}renew/`, { method: 'POST', body });
}

export async function deleteClubMember(id: string): Promise<void> {
  await apiClient(`${memberPath(id)}delete/`, { method: 'DELETE' });
}
