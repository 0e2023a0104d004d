import { useMutationOnce } from '@/core/server/once';
import { usePagedQuery, useSessionQuery, useWrite } from '@/data/shared/hooks';
import { useRecordWrite } from '@/data/shared/recordWrites';
import type { TextKey } from '@/i18n/translator';

import {
  createFocusArea,
  createPlanType,
  createRequest,
  deleteFocusArea,
  deletePlanType,
  deleteRequest,
  generatePlan,
  getAddableApprovers,
  getApprovalSummary,
  getApprovers,
  getDashboardOverview,
  getFocusAreas,
  getMyCoachTeams,
  getPlans,
  getPlansOverview,
  getPlanTypes,
  getRequest,
  getRequests,
  getUpcomingEvents,
  setApprover,
  updateRequest,
  updateRequestStatus,
} from './calls';
import type { Decision, PlanFilters } from './calls';
import type { PlanRequestInput, PlanWish } from './inputs';
import type { PlanRequest, RequestStatus } from './records/requests';

const DASHBOARD_KEY = ['training-planner-dashboard'];
const PLANS_KEY = ['training-planner-plans'];
const REQUESTS_KEY = ['training-planner-requests'];
const REQUEST_LISTS_KEY = [...REQUESTS_KEY, 'list'];
const SINGLE_REQUEST_KEY = [...REQUESTS_KEY, 'detail'];
const APPROVAL_KEY = ['training-planner-approval'];
const CATALOGUE_KEY = ['training-planner-catalogue'];
const APPROVERS_KEY = ['training-planner-approvers'];

export const useDashboardOverview = () =>
  useSessionQuery({ queryKey: [...DASHBOARD_KEY, 'overview'], queryFn: getDashboardOverview });

export const useUpcomingEvents = () =>
  useSessionQuery({ queryKey: [...DASHBOARD_KEY, 'calendar'], queryFn: getUpcomingEvents });

export const usePlansOverview = () =>
  useSessionQuery({ queryKey: [...DASHBOARD_KEY, 'plans-overview'], queryFn: getPlansOverview });

export const usePlans = (filters: PlanFilters) =>
  usePagedQuery({
    queryKey: [...PLANS_KEY, 'list', filters],
    read: (page) => getPlans(page, filters),
  });

export const useApprovalSummary = () =>
  useSessionQuery({ queryKey: [...APPROVAL_KEY, 'queue'], queryFn: getApprovalSummary });

/** Of one status, or all. */
export const useRequests = (filters: { status?: RequestStatus }) =>
  useSessionQuery({
    queryKey: [...REQUEST_LISTS_KEY, filters],
    queryFn: () => getRequests(filters),
    keepLast: true,
  });

export const useRequest = (id: string) =>
  useSessionQuery({
    queryKey: [...SINGLE_REQUEST_KEY, id],
    queryFn: () => getRequest(id),
    enabled: id !== '',
  });

/** What plans are generated from hardly ever changes. */
const HOUR = 3_600_000;

export const usePlanTypes = (enabled: boolean) =>
  useSessionQuery({
    queryKey: [...CATALOGUE_KEY, 'plan-types'],
    queryFn: getPlanTypes,
    staleTime: HOUR,
    enabled,
  });

export const useFocusAreas = (enabled: boolean) =>
  useSessionQuery({
    queryKey: [...CATALOGUE_KEY, 'focus-areas'],
    queryFn: getFocusAreas,
    staleTime: HOUR,
    enabled,
  });

export const useCreatePlanType = () => useWrite(createPlanType);
export const useDeletePlanType = () => useWrite(deletePlanType, { heard: 'form.deleted' });
export const useCreateFocusArea = () => useWrite(createFocusArea);
export const useDeleteFocusArea = () => useWrite(deleteFocusArea, { heard: 'form.deleted' });

/** Its refusal says that the user is no coach, which is no reason to ask again. */
export const useMyCoachTeams = () =>
  useSessionQuery({ queryKey: ['training-planner-my-teams'], queryFn: getMyCoachTeams, retry: false });

interface Filing {
  /** Of a returned request that is filed anew. */
  id?: string;
  input: PlanRequestInput;
}

export const useFileRequest = () =>
  useWrite(({ id, input }: Filing) => (id ? updateRequest(id, input) : createRequest(input)), {
    updates: ({ id, input }: Filing) => [
      {
        queryKey: [...REQUEST_LISTS_KEY, { status: 'Returned' }],
        change: (requests: PlanRequest[]) =>
          requests.filter((one) => one.noId || one.id !== id || one.isAi !== input.isAi),
      },
    ],
  });

export const useDeleteRequest = () =>
  useRequestWrite(
    ({ request }: { request: PlanRequest }) => deleteRequest(request.id),
    () => null,
    'form.deleted',
  );

export const useUpdateRequestStatus = () =>
  useRequestWrite(
    ({ request, decision }: { request: PlanRequest; decision: Decision }) =>
      updateRequestStatus(request.id, decision),
    (row, { decision }) => ({ ...row, status: decision.status }),
  );

function useRequestWrite<Input extends { request: PlanRequest }>(
  write: (input: Input) => Promise<void>,
  toRow: (row: PlanRequest, input: Input) => PlanRequest | null,
  heard?: TextKey,
) {
  return useRecordWrite({
    write,
    idOf: ({ request }) => request.id,
    lists: [REQUEST_LISTS_KEY],
    // A written and a generated request may have the same number.
    toRow: (row: PlanRequest, input) => (row.isAi === input.request.isAi ? toRow(row, input) : row),
    refetches: [REQUESTS_KEY, APPROVAL_KEY, PLANS_KEY, DASHBOARD_KEY],
    heard,
  });
}

/** Whoever has closed the form on its way to a plan may ask for the same again: that answer won't reach him any more. */
const generateIn = ({ wish }: { wish: PlanWish; opening: string }) => generatePlan(wish);
export const useGeneratePlan = () => useMutationOnce({ mutationFn: generateIn });

export const useApprovers = () =>
  useSessionQuery({ queryKey: [...APPROVERS_KEY, 'current'], queryFn: getApprovers });

export const useAddableApprovers = (enabled: boolean) =>
  useSessionQuery({ queryKey: [...APPROVERS_KEY, 'addable'], queryFn: getAddableApprovers, enabled });

export const useSetApprover = () => useWrite(setApprover, { refetches: [APPROVERS_KEY], lasts: true });
