/*
 * Binds the workflow calls to the app's query and write hooks, so that screens read lists and
 * reports under shared keys. The writes that change, deactivate, delete or decide a record name
 * the list keys they touch and, save for deletion, say how a cached row looks afterwards. A key
 * must therefore stay the same between the hook that reads a list and the hooks that write to it.
 */
import { usePagedQuery, useSessionQuery, useWrite } from '@/data/shared/hooks';
import { useDeletion, useRecordWrite } from '@/data/shared/recordWrites';
import { endless, useReadToEnd } from '@/shell/uiKit';
import type { Listing } from '@/shell/uiKit';

import {
  createWorkflow,
  deleteWorkflow,
  getMyTeamRequests,
  getRequestCounts,
  getRequestsReport,
  getWorkflows,
  setWorkflowActive,
  submitWorkflowRequest,
  updateRequestStatus,
  updateWorkflow,
  updateWorkflowRequest,
} from './calls';
import type { RequestStatusChange } from './calls';
import type { TeamRequest } from './records/request';
import type { Workflow } from './records/workflow';

const WORKFLOWS_QUERY_KEY = ['workflows'];
/**
 * This is only the beginning of the key: useMyTeamRequests adds the page number, while
 * useUpdateRequestStatus names the beginning alone.
 */
const TEAM_REQUESTS_QUERY_KEY = ['team-requests'];
const REPORT = ['requests-report'];
const COUNTS = ['request-counts'];

/** All templates, the newest first. Each page shows as soon as it is there. */
export function useWorkflows(): Listing<Workflow> {
  const templates = usePagedQuery({ queryKey: WORKFLOWS_QUERY_KEY, read: getWorkflows });
  useReadToEnd(templates);
  const list = endless(templates);
  // The rows are copied before sorting because sort works in place and would reorder the array
  // that endless handed out.
  return { ...list, rows: [...list.rows].sort((a, b) => ageOf(b) - ageOf(a)) };
}

/**
 * A higher id counts as newer. Ids that aren't numbers, and templates without one, count as 0 and
 * sink to the end: '12', 'x', '30' are shown as '30', '12', 'x'.
 */
const ageOf = ({ id, noId }: Workflow) => (noId ? 0 : Number(id) || 0);

export const useRequestsReport = () => useSessionQuery({ queryKey: REPORT, queryFn: getRequestsReport });
export const useRequestCounts = () => useSessionQuery({ queryKey: COUNTS, queryFn: getRequestCounts });
/** One page of the requests to decide, counted from 1. */
export const useMyTeamRequests = (page: number) =>
  useSessionQuery({
    queryKey: [...TEAM_REQUESTS_QUERY_KEY, page],
    queryFn: () => getMyTeamRequests(page),
    keepLast: true,
  });

export const useCreateWorkflow = () => useWrite(createWorkflow);
export const useUpdateWorkflow = () =>
  useRecordWrite({
    write: updateWorkflow,
    idOf: ({ before }) => before.id,
    lists: [WORKFLOWS_QUERY_KEY],
    // The input is laid over the cached row, so its properties win and those it lacks, such as the
    // id if it has none, stay.
    toRow: (workflow: Workflow, { input }) => ({ ...workflow, ...input }),
  });
export const useDeactivateWorkflow = () =>
  useRecordWrite<{ id: string; isActive: false }, Workflow>({
    write: setWorkflowActive,
    idOf: ({ id }) => id,
    lists: [WORKFLOWS_QUERY_KEY],
    // Only the flag changes in the cached row; everything else in it is kept.
    toRow: (workflow, { isActive }) => ({ ...workflow, isActive }),
    refetches: [],
  });
export const useDeleteWorkflow = () => useDeletion(deleteWorkflow, [WORKFLOWS_QUERY_KEY]);
export const useSubmitWorkflowRequest = () => useWrite(submitWorkflowRequest, { heard: 'common.done' });
export const useUpdateWorkflowRequest = () => useWrite(updateWorkflowRequest);
/** A decided request leaves the queue at once: nobody decides it again while the queue is read. */
export const useUpdateRequestStatus = () =>
  useRecordWrite<RequestStatusChange, TeamRequest>({
    write: updateRequestStatus,
    idOf: ({ requestId }) => requestId,
    lists: [TEAM_REQUESTS_QUERY_KEY],
    // There is no changed row to show, whether the request was approved or rejected, so null is
    // given in place of one.
    toRow: () => null,
  });
