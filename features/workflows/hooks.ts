import { useSessionQuery, useWrite } from '@/data/shared/hooks';
import { useDeletion, useRecordWrite } from '@/data/shared/recordWrites';

import {
  deactivateWorkflow,
  deleteWorkflow,
  getMyTeamRequests,
  getRequestsReport,
  getWorkflows,
  saveWorkflow,
  submitWorkflowRequest,
  updateRequestStatus,
} from './calls';
import type { Workflow } from './records/workflow';

const WORKFLOWS = ['workflows'];
const TEAM_REQUESTS = ['team-requests'];
const REPORT = ['requests-report'];

export const useWorkflows = () => useSessionQuery({ queryKey: WORKFLOWS, queryFn: getWorkflows });
export const useRequestsReport = () => useSessionQuery({ queryKey: REPORT, queryFn: getRequestsReport });
/** One page of the requests to decide, counted from 1. */
export const useMyTeamRequests = (page: number) =>
  useSessionQuery({
    queryKey: [...TEAM_REQUESTS, page],
    queryFn: () => getMyTeamRequests(page),
    keepLast: true,
  });

export const useSaveWorkflow = () => useWrite(saveWorkflow, () => [WORKFLOWS]);
export const useDeactivateWorkflow = () =>
  useRecordWrite<string, Workflow>({
    write: deactivateWorkflow,
    idOf: (id) => id,
    lists: [WORKFLOWS],
    toRow: (workflow) => ({ ...workflow, isActive: false }),
  });
export const useDeleteWorkflow = () => useDeletion(deleteWorkflow, [WORKFLOWS]);
export const useSubmitWorkflowRequest = () =>
  useWrite(submitWorkflowRequest, () => [TEAM_REQUESTS, REPORT, WORKFLOWS]);
export const useUpdateRequestStatus = () => useWrite(updateRequestStatus, () => [TEAM_REQUESTS, REPORT]);
