import type { Club } from '../club';
import { addDays, today } from '../dates';
import { byId, type Table } from '../table';
import { accountOf } from './accounts';
import { seedPeople } from './people';
import { chance, pick } from './random';
import { roleId } from './roles';

export interface WorkflowField {
  field_label: string;
  field_type: string;
  field_Key: string;
  field_data: unknown;
  is_required: boolean;
}

interface ApprovalRole {
  role: number;
  is_required: boolean;
  order: number;
  require_signature: boolean;
}

export interface Workflow {
  id: number;
  title: string;
  category: string;
  description: string;
  sport: number[];
  all_sports_selected: boolean;
  approval_type: 'flat' | 'hierarchical';
  flat_mode: string;
  approval_roles: ApprovalRole[];
  allowed_roles_to_request: number[];
  roles_to_notify: number[];
  fields: WorkflowField[];
  conditions: unknown[];
  is_active: boolean;
}

export interface WorkflowRequest {
  id: number;
  workflow: number;
  requester: number;
  requested_date: string;
  status: 'Pending' | 'Approved' | 'Rejected' | 'Returned';
  description: string;
  note: string;
  file: string | null;
  fields: (WorkflowField & { value: unknown })[];
}

const field = (label: string, type: string, data: unknown = [], is_required = true): WorkflowField => ({
  field_label: label,
  field_type: type,
  field_Key: label.toLowerCase().replaceAll(' ', '_'),
  field_data: data,
  is_required,
});

const words: Record<string, string> = {
  club: 'Harbour United',
  occasion: 'Summer party',
  guest_name: 'Mona Adel',
  age: '34',
  amount: '1800',
  reason: 'A sore knee since Monday',
  where: 'Pitch 2',
};

/** What somebody has said to a field, in the form in which the app sends it. */
function answered(club: Club, one: WorkflowField): WorkflowRequest['fields'][number] {
  const says = (data: unknown[], value: unknown = data[0]) => ({ ...one, field_data: data, value });
  switch (one.field_type) {
    case 'date':
      return says([addDays(today(club), 9)]);
    case 'yes_no':
      return says(['Yes']);
    case 'Dropdown':
      return says([{ id: '1', title: surfaces[0]?.title }]);
    case 'repeating_section': {
      const items = [{ fields: guests.fields.map((part) => answered(club, part)) }];
      return says(items, items);
    }
    default:
      return says([words[one.field_Key] ?? '']);
  }
}

const guests = {
  fields: [field('Guest name', 'text_field'), field('Age', 'number', [], false)],
  min_items: 1,
  max_items: 5,
  item_label: 'Guest',
  add_button_text: 'Add a guest',
};

const surfaces = ['Grass', 'Hall', 'Clay'].map((title, index) => ({ id: index + 1, title }));

type Row = [title: string, category: string, description: string, fields: WorkflowField[]];

const rows: Row[] = [
  [
    'Joint training',
    'Sports Activities',
    'Train together with another club',
    [field('Club', 'text_field'), field('Day', 'date'), field('Surface', 'Dropdown', surfaces, false)],
  ],
  [
    'Community event',
    'Marketing',
    'Invite the neighbourhood to the club',
    [field('Occasion', 'text_field'), field('Guests', 'repeating_section', guests)],
  ],
  [
    'New equipment',
    'Finance & Budget',
    'Anything above 500 EGP',
    [field('Amount', 'number'), field('Urgent', 'yes_no')],
  ],
  ['Physio appointment', 'Medical', 'For players on the list', [field('Reason', 'textarea')]],
  ['Floodlight repair', 'Technical Support', 'Lights, doors, water', [field('Where', 'text_field')]],
  ['Trial for a young player', 'Youth Development', 'A week with one of our teams', [field('Born', 'date')]],
  ['Extra shift', 'Operations', 'Cover for a colleague', []],
];

const places = ['', 'Garden City Hall', 'Harbour Pool', 'Main Grounds'];

export function seedWorkflows(_club: Club): Table<Workflow> {
  const [supervisor, coach, moderator] = [roleId('Supervisor'), roleId('Coach'), roleId('Moderator')];
  return byId(
    Array.from({ length: 23 }, (_, index): Workflow => {
      const [title, category, description, fields] = rows[index % rows.length] ?? ['', '', '', []];
      const ordered = index % 2 === 1;
      return {
        id: index + 1,
        // Some places have their own.
        title: [title, places[Math.floor(index / rows.length)]].filter(Boolean).join(': '),
        category,
        description,
        sport: index === 0 ? [1, 3] : [],
        all_sports_selected: index !== 0,
        approval_type: ordered ? 'hierarchical' : 'flat',
        flat_mode: ordered ? '' : 'any',
        approval_roles: [supervisor, moderator].map((role, place) => ({
          role,
          is_required: place === 0,
          order: place + 1,
          require_signature: place === 1,
        })),
        allowed_roles_to_request: [coach, supervisor],
        roles_to_notify: index % 3 ? [] : [moderator],
        fields,
        conditions: index === 0 ? [{ field: 'club', operator: 'not_empty' }] : [],
        is_active: index % 6 !== 5,
      };
    }),
  );
}

export function seedWorkflowRequests(club: Club): Table<WorkflowRequest> {
  const coaches = [...club.data(seedPeople).values()].filter(({ role }) => role === roleId('Coach'));
  const workflows = [...club.data(seedWorkflows).values()];
  return byId(
    Array.from({ length: 64 }, (_, index): WorkflowRequest => {
      const id = 64 - index;
      const workflow = pick(workflows, id, 251);
      const status =
        index < 24 ? 'Pending' : pick(['Approved', 'Approved', 'Rejected', 'Returned'] as const, id, 252);
      return {
        id,
        workflow: workflow.id,
        requester: id === 62 ? accountOf('admin').id : pick(coaches, id, 253).id,
        requested_date: addDays(today(club), -Math.floor(index / 3)),
        status,
        description: chance(id, 254) < 0.5 ? 'As discussed last week' : '',
        note: '',
        file: null,
        fields: workflow.fields.map((one) => answered(club, one)),
      };
    }),
  );
}
