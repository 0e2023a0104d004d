/*
 * Makes the server calls for workflow templates and for the requests filed with them, and turns
 * the replies into records with the parsers under ./records. Lists are read page by page, and a
 * single template or request is found by walking those same pages, so a lookup may cost several
 * calls. Template and request writes go out as JSON built from form input, while a decision on a
 * request goes out as form data so that a file can travel with it.
 */
import { apiClient } from '@/core/server/api';
import { appendFile } from '@/core/server/files';
import type { PickedFile } from '@/core/server/files';
import { path } from '@/core/server/path';
import { existingPage, readPage } from '@/data/shared/pages';
import type { PageResult } from '@/data/shared/pages';
import { idSent, recordAmong, recordIn } from '@/data/shared/rows';

import { serializeField } from './records/answers';
import type { FieldValues } from './records/fields';
import { toRequestCounts, toRequestsReport } from './records/report';
import { toTeamRequestsPage } from './records/request';
import type { TeamRequest } from './records/request';
import { buildWorkflowPayload, parseWorkflow } from './records/workflow';
import type { Workflow, WorkflowInput } from './records/workflow';

export async function getWorkflows(page: number, signal?: AbortSignal): Promise<PageResult<Workflow>> {
  return readPage(await apiClient(`/workflows/list/?page=${page}`, { signal }), page, {
    keys: ['workflows', 'data', 'items'],
    toRow: parseWorkflow,
    lastPage: 50,
  });
}

/** A template as it is stored now. There is no call for a single one, so it is looked for in the list. */
export async function getWorkflow(id: string, page = 1): Promise<Workflow> {
  // Pages are read one after another until one holds the id or none follows. If page 1 lacks it
  // and nextPage is 2, the function calls itself with 2. On the last page recordIn is asked even
  // when the id wasn't found, so the outcome for a missing template is decided there.
  const { items, nextPage } = await getWorkflows(page);
  return nextPage === null || recordAmong(items, id) ? recordIn(items, id) : getWorkflow(id, nextPage);
}

export const createWorkflow = (input: WorkflowInput) =>
  apiClient('/workflows/create/', {
    method: 'POST',
    addsRecord: true,
    body: JSON.stringify(buildWorkflowPayload(input)),
  });
/**
 * The stored template gives the id for the address and is also handed to the payload builder, so
 * callers must pass the record as it was read and not the edited input.
 */
export const updateWorkflow = ({ input, before }: { input: WorkflowInput; before: Workflow }) =>
  apiClient(path`/workflows/update/${before.id}/`, {
    method: 'PUT',
    body: JSON.stringify(buildWorkflowPayload(input, before)),
  });

/**
 * The wanted state travels in the body. The type takes both values, and useDeactivateWorkflow
 * narrows it to false.
 */
export const setWorkflowActive = ({ id, isActive }: { id: string; isActive: boolean }) =>
  apiClient(path`/workflows/deactivate/${id}/`, {
    method: 'PUT',
    body: JSON.stringify({ is_active: isActive }),
  });
export const deleteWorkflow = (id: string) => apiClient(path`/workflows/delete/${id}/`, { method: 'DELETE' });

export const getRequestsReport = async () =>
  toRequestsReport(await apiClient('/stakeholders_dashboard/requests-report/'));
export const getRequestCounts = async () =>
  toRequestCounts(await apiClient('/workflows/request_count_by_user/'));
/**
 * The callback asks for the page it is handed, not for `wanted`, so existingPage decides which
 * page is read.
 */
export const getMyTeamRequests = (wanted: number) =>
  existingPage(wanted, async (page) =>
    toTeamRequestsPage(await apiClient(`/workflows/my_team_requests_v2/?page=${page}`), page),
  );

/** A request as it is stored now, looked for among those that wait. */
export async function getTeamRequest(id: string, page = 1): Promise<TeamRequest> {
  // With three pages and the id on the second, page 1 misses, page 2 matches and page 3 is never
  // read. The page count is taken anew from each reply.
  const { items, pageCount } = await getMyTeamRequests(page);
  return page >= pageCount || recordAmong(items, id) ? recordIn(items, id) : getTeamRequest(id, page + 1);
}

export interface RequestSubmission {
  /** Absent for a new one. */
  requestId?: string;
  workflow: Workflow;
  answers: FieldValues;
}

/**
 * The template's fields set the order and extent of what is sent: answers are looked up by field
 * id, and one whose id no field has is left out.
 */
const buildRequestBody = ({ requestId, workflow, answers }: RequestSubmission) =>
  JSON.stringify({
    id: requestId ?? null,
    workflow: idSent(workflow.id),
    fields: workflow.fields.map((field) => serializeField(field, answers[field.id])),
  });

export const submitWorkflowRequest = (submission: RequestSubmission) =>
  apiClient('/workflows/request/', { method: 'POST', addsRecord: true, body: buildRequestBody(submission) });
export const updateWorkflowRequest = (submission: RequestSubmission) =>
  apiClient(path`/workflows/request/update/${submission.requestId ?? ''}/`, {
    method: 'PUT',
    body: buildRequestBody(submission),
  });

export interface RequestStatusChange {
  requestId: string;
  status: 'Approved' | 'Rejected';
  note: string;
  file: PickedFile | null;
}

export function updateRequestStatus({ requestId, status, note, file }: RequestStatusChange) {
  const body = new FormData();
  body.append('request_id', requestId);
  body.append('status', status);
  // An empty note is left out altogether, not sent as an empty text.
  if (note) body.append('note', note);
  appendFile(body, 'file', file);
  return apiClient('/workflows/request/status/update/', { method: 'PUT', body });
}
