import { asRecord, pickArray, pickNamed, pickNumber, pickString } from '@/core/server/readers';
import type { JsonRecord } from '@/core/server/readers';
import { numberIn } from '@/core/words/numbers';
import { firstGiven, rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

import { apiTypeOf, isRequired, keyOf, labelOf, parseField, typeOf } from './fields';
import type { WorkflowField } from './fields';

export const BUILDER_TYPES = ['text', 'number', 'date', 'boolean'] as const;
export type BuilderType = (typeof BUILDER_TYPES)[number];

const BUILDER_WIRE_TYPES: Record<BuilderType, string> = {
  text: 'text_field',
  number: 'number',
  date: 'date',
  boolean: 'yes_no',
};

/** Who decides in most clubs. */
export const WORKFLOW_ROLES = [
  'Manager',
  'Vice Manager',
  'Admin',
  'Head of Finance',
  'Head of Operations',
  'Sports Director',
  'Head Coach',
  'Team Doctor',
  'Youth Coordinator',
] as const;

/** A field as the builder has it. What it can't edit goes back as it came. */
export interface BuilderField {
  label: string;
  /** Undefined for a kind that the builder doesn't know. */
  type: BuilderType | undefined;
  required: boolean;
  key?: string;
  apiType?: string;
  fieldData?: unknown;
}

export interface Workflow extends RowId {
  name: string;
  category: string;
  description: string;
  activeRequests: number;
  fields: WorkflowField[];
  isActive: boolean;
  approvalType: 'flat' | 'hierarchical';
  approvalRule: 'all' | 'any';
  /** In the order in which they approve. */
  approverRoles: string[];
  availableForRoles: string[];
  notifyRoles: string[];
  customFields: BuilderField[];
  /** As the server has it: what the builder doesn't know must survive a change. */
  stored: JsonRecord;
}

export type WorkflowInput = Pick<
  Workflow,
  | 'name'
  | 'category'
  | 'description'
  | 'approvalType'
  | 'approvalRule'
  | 'approverRoles'
  | 'availableForRoles'
  | 'notifyRoles'
  | 'customFields'
>;

const roleOf = (entry: unknown): string =>
  String((numberIn(entry) ?? pickNumber(entry, ['role', 'role_id', 'id', 'pk'])) || '');

const rolesOf = (row: unknown, keys: string[]): string[] =>
  pickArray(asRecord(row), keys).map(roleOf).filter(Boolean);

function toBuilderField(row: unknown): BuilderField {
  const apiType = apiTypeOf(row);
  const type = typeOf(apiType);
  return {
    label: labelOf(row),
    type: BUILDER_TYPES.find((one) => one === type),
    required: isRequired(row),
    key: keyOf(row) || undefined,
    apiType,
    fieldData: asRecord(row)?.field_data ?? undefined,
  };
}

function isActive(row: unknown): boolean {
  const flag = firstGiven(row, ['is_active', 'active', 'status']);
  if (typeof flag === 'string') return !/^(in ?active|disabled|false|0)$/i.test(flag.trim());
  return flag === undefined || !!flag;
}

export function parseWorkflow(row: unknown, position: number): Workflow {
  const approval = pickString(row, ['approval_type']);
  const approvers = pickArray(asRecord(row), ['approval_roles', 'approvals'])
    .map((entry, place) => ({
      role: roleOf(entry),
      order: pickNumber(asRecord(entry), ['order'], place + 1),
    }))
    .filter(({ role }) => role)
    .sort((a, b) => a.order - b.order);
  return {
    ...rowId(row, ['id', 'workflow_id', 'uuid'], position),
    name: pickString(row, ['title', 'name', 'workflow_name'], '—'),
    category: pickNamed(row, ['category', 'category_name', 'type']),
    description: pickString(row, ['description', 'desc', 'details']),
    activeRequests: pickNumber(row, ['requested_count', 'active_requests', 'requests_count', 'count']),
    fields: pickArray(asRecord(row), ['fields', 'workflow_fields', 'custom_fields', 'field_data']).map(
      parseField,
    ),
    isActive: isActive(row),
    approvalType: approval.toLowerCase() === 'hierarchical' ? 'hierarchical' : 'flat',
    approvalRule: pickString(row, ['flat_mode']).toLowerCase() === 'any' ? 'any' : 'all',
    approverRoles: approvers.map(({ role }) => role),
    availableForRoles: rolesOf(row, ['allowed_roles_to_request', 'available_for_roles']),
    notifyRoles: rolesOf(row, ['roles_to_notify', 'notify_roles']),
    customFields: pickArray(asRecord(row), ['fields', 'workflow_fields', 'custom_fields']).map(
      toBuilderField,
    ),
    stored: asRecord(row) ?? {},
  };
}

/** Each field has a key of its own, made from its label where it has none yet. */
function withKeys(fields: readonly BuilderField[]) {
  const taken = new Set(fields.flatMap(({ key }) => key ?? []));
  return fields.map((field, place) => {
    if (field.key) return { ...field, key: field.key };
    const made = field.label
      .toLowerCase()
      .replace(/[^a-z0-9]+/g, '_')
      .replace(/^_|_$/g, '');
    let key = made || `field_${place + 1}`;
    for (let count = 2; taken.has(key); count += 1) key = `${made || 'field'}_${place + count}`;
    taken.add(key);
    return { ...field, key };
  });
}

/** What is sent of a template. One that is changed keeps what the builder doesn't show. */
export function buildWorkflowPayload(input: WorkflowInput, before?: Pick<Workflow, 'id' | 'stored'>) {
  const { stored = {}, id } = before ?? {};
  const approvals = pickArray(stored, ['approval_roles', 'approvals']);
  return {
    id: id ? Number(id) || id : null,
    title: input.name.trim(),
    category: input.category,
    description: input.description.trim(),
    sport: stored.sport ?? [],
    all_sports_selected: stored.all_sports_selected ?? true,
    approval_type: input.approvalType,
    flat_mode: input.approvalType === 'flat' ? input.approvalRule : '',
    approval_roles: input.approverRoles.map((role, place) => ({
      is_required: true,
      require_signature: false,
      ...asRecord(approvals.find((entry) => roleOf(entry) === role)),
      role: Number(role),
      order: place + 1,
    })),
    allowed_roles_to_request: input.availableForRoles.map(Number),
    roles_to_notify: input.notifyRoles.map(Number),
    fields: withKeys(input.customFields.filter(({ label }) => label.trim())).map((field) => ({
      field_label: field.label,
      field_type: field.apiType ?? BUILDER_WIRE_TYPES[field.type ?? 'text'],
      field_Key: field.key,
      field_data: field.fieldData ?? [],
      is_required: field.required,
    })),
    conditions: stored.conditions ?? [],
  };
}
