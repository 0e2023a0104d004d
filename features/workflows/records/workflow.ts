import { asRecord, pickArray, pickId, pickNamed, pickNumber, pickString } from '@/core/server/readers';
import type { JsonRecord } from '@/core/server/readers';
import type { NamedOption } from '@/data/shared/options';
import { firstGiven, idSent, rowId, textOf } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

import { apiTypeOf, keyOf, labelOf, parseField, typeOf } from './fields';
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
  /** The builder doesn't ask. */
  required: unknown;
  /** It has none at the club either. */
  withoutLabel?: boolean;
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
  /** "flat", "hierarchical", or the club's own word. */
  approvalType: string;
  /** Whose approval is enough where it is flat: "all", "any", or the club's own word. */
  approvalRule: string;
  /** Roles are known by their ids, or by name where the club tells no more. These approve in their order. */
  approverRoles: string[];
  availableForRoles: string[];
  notifyRoles: string[];
  /** Those of them that the template names: a role may have been deleted since. */
  namedRoles: NamedOption[];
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

/** A number says more surely which role it is than the name beside it. */
function roleOf(entry: unknown): string {
  const role = firstGiven(entry, ['role', 'role_id']) ?? entry;
  const id = pickId(role, ['id', 'pk']) ?? pickNumber(entry, ['role', 'role_id', 'id', 'pk']);
  return textOf(id || role) || pickId(role, ['name', 'title'], '');
}

const APPROVERS = ['approval_roles', 'approvals'];
const ASKING = ['allowed_roles_to_request', 'available_for_roles'];
const NOTIFIED = ['roles_to_notify', 'notify_roles'];

const rolesOf = (row: unknown, keys: string[]): string[] =>
  pickArray(asRecord(row), keys).map(roleOf).filter(Boolean);

const namedRolesIn = (row: unknown): NamedOption[] =>
  [APPROVERS, ASKING, NOTIFIED]
    .flatMap((keys) => pickArray(asRecord(row), keys))
    .map((entry) => ({
      id: roleOf(entry),
      name: pickNamed({ entry }, ['entry']) || pickNamed(entry, ['role', 'role_name']),
    }))
    .filter(({ name }) => name && !Number(name));

function toBuilderField(row: unknown): BuilderField {
  const apiType = apiTypeOf(row);
  const type = typeOf(apiType);
  const label = labelOf(row);
  return {
    label,
    withoutLabel: !label,
    type: BUILDER_TYPES.find((one) => one === type),
    required: firstGiven(row, ['is_required', 'required']) ?? true,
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

/** One of the words that the app knows, or the club's own. */
function wordIn(row: unknown, key: string, [usual, other]: readonly [string, string]): string {
  const word = textOf(asRecord(row)?.[key]) || usual;
  return [usual, other].find((known) => known === word.toLowerCase()) ?? word;
}

export function parseWorkflow(row: unknown, position: number): Workflow {
  const approvers = pickArray(asRecord(row), APPROVERS)
    .map((entry, place) => ({
      role: roleOf(entry),
      order: pickNumber(asRecord(entry), ['order'], place + 1),
    }))
    .filter(({ role }) => role)
    .sort((a, b) => a.order - b.order);
  return {
    ...rowId(row, ['id', 'workflow_id', 'uuid'], position),
    name: pickId(row, ['title', 'name', 'workflow_name'], '—'),
    category: pickNamed(row, ['category', 'category_name', 'type']),
    description: pickString(row, ['description', 'desc', 'details']),
    activeRequests: pickNumber(row, ['requested_count', 'active_requests', 'requests_count', 'count']),
    fields: pickArray(asRecord(row), ['fields', 'workflow_fields', 'custom_fields', 'field_data']).map(
      parseField,
    ),
    isActive: isActive(row),
    approvalType: wordIn(row, 'approval_type', ['flat', 'hierarchical']),
    approvalRule: wordIn(row, 'flat_mode', ['all', 'any']),
    approverRoles: approvers.map(({ role }) => role),
    availableForRoles: rolesOf(row, ASKING),
    notifyRoles: rolesOf(row, NOTIFIED),
    namedRoles: namedRolesIn(row),
    customFields: pickArray(asRecord(row), ['fields', 'workflow_fields', 'custom_fields']).map(
      toBuilderField,
    ),
    stored: asRecord(row) ?? {},
  };
}

/** Whether a field is more than an empty row. */
export const isAsked = ({ label, withoutLabel = false }: BuilderField): boolean =>
  withoutLabel || label.trim() !== '';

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

/** What is sent of a template. One that is changed keeps what the builder doesn't show, or can't read. */
export function buildWorkflowPayload(input: WorkflowInput, before?: Pick<Workflow, 'id' | 'stored'>) {
  const { stored = {}, id } = before ?? {};
  const approvals = pickArray(stored, APPROVERS);
  const flatModes: Record<string, unknown> = { flat: input.approvalRule, hierarchical: '' };
  return {
    id: id ? idSent(id) : null,
    title: input.name.trim(),
    category: input.category || (stored.category ?? ''),
    description: input.description.trim(),
    sport: stored.sport ?? [],
    all_sports_selected: stored.all_sports_selected ?? true,
    approval_type: input.approvalType,
    flat_mode: flatModes[input.approvalType] ?? stored.flat_mode,
    approval_roles: input.approverRoles.map((role, place) => ({
      is_required: true,
      require_signature: false,
      ...asRecord(approvals.find((entry) => roleOf(entry) === role)),
      role: idSent(role),
      order: place + 1,
    })),
    allowed_roles_to_request: input.availableForRoles.map(idSent),
    roles_to_notify: input.notifyRoles.map(idSent),
    fields: withKeys(input.customFields.filter(isAsked)).map((field) => ({
      field_label: field.label,
      field_type: field.apiType ?? BUILDER_WIRE_TYPES[field.type ?? 'text'],
      field_Key: field.key,
      field_data: field.fieldData ?? [],
      is_required: field.required,
    })),
    conditions: stored.conditions ?? [],
  };
}
