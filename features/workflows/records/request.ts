import {
  asRecord,
  extractList,
  pickArray,
  pickId,
  pickNamed,
  pickNumber,
  pickString,
  unwrap,
} from '@/core/server/readers';
import { pickDay } from '@/data/shared/readers';
import { personName, rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

import { toTeamRequestField } from './answers';
import type { TeamRequestField } from './answers';

/** A request that somebody of the team has filed. */
export interface TeamRequest extends RowId {
  title: string;
  requester: string;
  role: string;
  date: string;
  status: string;
  description: string;
  /** The template that it was filed with; empty when the request doesn't tell. */
  workflowId: string;
  requesterId: string;
  fields: TeamRequestField[];
}

export interface TeamRequestsPage {
  items: TeamRequest[];
  pageCount: number;
}

export function toTeamRequest(row: unknown, position: number): TeamRequest {
  const people = ['requester', 'created_by'].flatMap((key) => asRecord(asRecord(row)?.[key]) ?? []);
  return {
    ...rowId(row, ['id', 'request_id', 'uuid'], position),
    title: pickNamed(row, ['workflow']) || pickString(row, ['title', 'name'], '—'),
    requester: people.map((person) => personName(person, undefined, '')).find(Boolean) ?? '',
    role: pickNamed(people[0], ['role']) || pickString(row, ['requester_role', 'role']),
    date: pickDay(row, ['requested_date', 'created_at', 'created_date', 'date']),
    status: pickString(row, ['status', 'request_status', 'state'], 'Pending'),
    description: pickString(row, ['description', 'note', 'details']),
    workflowId:
      pickId(asRecord(row)?.workflow, ['id', 'workflow_id']) ?? pickId(row, ['workflow_id', 'workflow'], ''),
    requesterId: pickId(people[0], ['id', 'user_id', 'pk'], ''),
    fields: pickArray(asRecord(row), ['fields', 'request_fields', 'field_values', 'values', 'answers']).map(
      toTeamRequestField,
    ),
  };
}

export function toTeamRequestsPage(answer: unknown, page: number): TeamRequestsPage {
  const [opened, envelope] = [asRecord(unwrap(answer)), asRecord(answer)];
  const counts = ['pages_count', 'total_pages', 'num_pages'];
  const counted = pickNumber(opened, counts) || pickNumber(envelope, counts);
  const items = extractList(answer, ['requests', 'data', 'items']).map(toTeamRequest);
  const last = items.length > 0 ? page : page - 1;
  return {
    items,
    // Without a count there is one more page for as long as the list goes on.
    pageCount: Math.max(1, counted || ((opened?.next ?? envelope?.next) ? page + 1 : last)),
  };
}
