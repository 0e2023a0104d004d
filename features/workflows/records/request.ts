import {
  asRecord,
  extractList,
  pickArray,
  pickNamed,
  pickNumber,
  pickString,
  unwrap,
} from '@/core/server/readers';
import { pickDay } from '@/data/shared/readers';
import { firstGiven, personName, rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

import { displayValue, labelOf } from './fields';

/** A request that somebody of the team has filed. */
export interface TeamRequest extends RowId {
  title: string;
  requester: string;
  role: string;
  date: string;
  status: string;
  description: string;
  fields: { label: string; value: string }[];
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
    fields: pickArray(asRecord(row), ['fields', 'request_fields', 'field_values', 'values', 'answers']).map(
      (field, place) => ({
        label: labelOf(field) || `Field ${place + 1}`,
        value: displayValue(firstGiven(field, ['field_data', 'value', 'answer'])),
      }),
    ),
  };
}

export function toTeamRequestsPage(answer: unknown, page: number): TeamRequestsPage {
  const opened = asRecord(unwrap(answer));
  const counted = pickNumber(opened, ['pages_count', 'total_pages', 'num_pages']);
  const items = extractList(answer, ['requests', 'data', 'items']).map(toTeamRequest);
  const last = items.length > 0 ? page : page - 1;
  return {
    items,
    // Without a count there is one more page for as long as the list goes on.
    pageCount: Math.max(1, counted || (opened?.next ? page + 1 : last)),
  };
}
