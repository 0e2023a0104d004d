/*
 * Checks that templates and requests survive the way from the server into a form and back. Most
 * tests parse a row, serialize or store an answer to it, and compare the result with what was
 * there at first. The rest cover the making of field keys, the test for filled fields, the wording
 * of answers and the reading of a request's head.
 */
import '@/i18n/testing';

import {
  displayFieldValue,
  givenIn,
  serializeField,
  storedValues,
  toTeamRequestField,
  withChosen,
} from './answers';
import { blankValues, isFilled, parseField } from './fields';
import { toTeamRequest } from './request';
import { buildWorkflowPayload, parseWorkflow } from './workflow';

/**
 * Builds a field as the server writes it. The same shape serves for templates and answers:
 * field_data holds the options or section in the one and what was answered in the other.
 */
const row = (field_label: string, field_type: string, field_data: unknown = [], is_required = true) => ({
  field_label,
  field_type,
  field_Key: field_label.toLowerCase(),
  field_data,
  is_required,
});

/** Without the marks that keep each piece together and in its own direction. */
const inWords = (answer: unknown) =>
  displayFieldValue(answer, (text) => text)
    .replace(/[\u2068\u2069]/g, '')
    .replaceAll('\u00A0', ' ');

/**
 * The approval roles stand out of order on purpose, and the type 'Dropdown' has a capital letter,
 * which has to come back as it was written.
 */
const STORED = {
  id: 12,
  title: 'Trip',
  category: 'Marketing',
  description: 'Away',
  sport: [1, 3],
  all_sports_selected: false,
  approval_type: 'hierarchical',
  flat_mode: '',
  approval_roles: [
    { role: 9, is_required: false, order: 2, require_signature: true },
    { role: 4, is_required: true, order: 1, require_signature: false },
  ],
  allowed_roles_to_request: [2, 5],
  roles_to_notify: [],
  fields: [
    row('Surface', 'Dropdown', [{ id: 1, title: 'Grass' }], false),
    row('Guests', 'repeating_section', { fields: [row('Name', 'text_field')], min_items: 1 }),
  ],
  conditions: [{ field: 'surface', operator: 'not_empty' }],
};

test('a template that is only renamed goes back as it came', () => {
  const before = parseWorkflow(STORED, 0);
  expect(buildWorkflowPayload({ ...before, name: 'Journey' }, before)).toEqual({
    ...STORED,
    title: 'Journey',
    approval_roles: [STORED.approval_roles[1], STORED.approval_roles[0]],
  });
});

test('each new field of a template has a key of its own', () => {
  // The first two labels differ only in case and punctuation, the third has no Latin letters and
  // the last is a mere space.
  const fields = ['Budget (USD)', 'budget, USD', 'الاسم', ' '].map((label) => ({
    label,
    type: 'text' as const,
    required: true,
  }));
  // An empty row supplies the remaining properties, and no earlier template is passed, so the
  // fields are built as new ones.
  const sent = buildWorkflowPayload({ ...parseWorkflow({}, 0), customFields: fields });
  const keys = sent.fields.map(({ field_Key }) => field_Key);
  expect(keys[0]).toBe('budget_usd');
  expect(new Set(keys).size).toBe(3);
});

test('answers come back in words, from sections within sections too', () => {
  // Age is optional, so an item of Children without it still counts as filled. The section itself
  // needs at least one item.
  const child = { fields: [row('Age', 'number', [], false)], min_items: 1 };
  const field = parseField(
    row('Families', 'repeating_section', {
      fields: [row('Name', 'text_field'), row('Children', 'repeating_section', child)],
      min_items: 1,
    }),
    0,
  );
  const [blank] = Object.values(blankValues([field]));
  // Keys are the places of the fields. Each min_items of 1 yields one blank item, on the inner
  // level as on the outer.
  expect(blank).toEqual([{ 0: '', 1: [{ 0: '' }] }]);
  // The required Name is still empty, which is enough to make the whole section unfilled.
  expect(isFilled(field, blank)).toBe(false);
  const filled = [{ 0: 'Mansour', 1: [{ 0: '7' }, { 0: '9' }] }];
  expect(isFilled(field, filled)).toBe(true);
  const stored = serializeField(field, filled);
  expect(inWords(stored.field_data)).toBe('Name: Mansour · Children: Age: 7, Age: 9');
  // With isOwn false the values are read anew out of the stored rows, level by level, and must
  // equal what was typed.
  expect(storedValues([field], [toTeamRequestField(stored, 0)], false)).toEqual({ 0: filled });
});

// The columns are the type, the options, the value in the form, the field_data sent, the single
// value sent, and the words shown. A single choice sends its one option as the value, or null if
// nothing is chosen, while players go as a list in both places.
test.each([
  ['yes_no', [], true, ['Yes'], 'Yes', 'Yes'],
  [
    'Dropdown',
    ['Red', 'Blue'],
    ['Blue'],
    [{ id: 'Blue', title: 'Blue' }],
    { id: 'Blue', title: 'Blue' },
    'Blue',
  ],
  ['select', ['Red'], [], [], null, ''],
  [
    'players_list',
    [{ id: 7, name: 'Karim' }],
    ['7'],
    [{ id: '7', name: 'Karim' }],
    [{ id: '7', name: 'Karim' }],
    'Karim',
  ],
  ['decimal', [], '12.5', ['12.5'], '12.5', '12.5'],
  ['file', [], '', [], '', ''],
])('%s', (type, options, value, data, single, words) => {
  const field = parseField(row('Answer', type, options), 0);
  // The sent row becomes the stored answer further down. Its null for an empty 'select' survives
  // the second pass because a destructuring default replaces only undefined.
  const sent = serializeField(field, value);
  expect(sent).toEqual({ ...row('Answer', type, data), value: single });
  expect(inWords(data)).toBe(words);
  // Whoever changes the request sends the same again.
  expect(serializeField(field, storedValues([field], [toTeamRequestField(sent, 0)], true)[0])).toEqual(sent);
});

test('what a template has stopped to offer stays with a request that is changed', () => {
  const fieldsWith = (players: object[], colours: string[]) => {
    const parts = [row('Player', 'players_list', players), row('Colour', 'Dropdown', colours)];
    return [...parts, row('Guests', 'repeating_section', { fields: parts })].map(parseField);
  };
  // Two players share the name Karim, so a match by name would hand the first one's request to the
  // other.
  const [karim, omar, namesake] = [
    { id: 7, name: 'Karim' },
    { id: 8, name: 'Omar' },
    { id: 9, name: 'Karim' },
  ];
  const before = fieldsWith([karim, omar], ['Red', 'Blue']);
  const chosen = { 0: ['7', '8'], 1: ['Red'] };
  // The section has two items, so what is gone has to be gathered from both: Red from the first,
  // and player 7 from either.
  const answers = { ...chosen, 2: [chosen, { 0: ['7'], 1: ['Blue'] }] };
  const sent = before.map((field) => serializeField(field, answers[field.id as '0' | '1' | '2']));

  const stored = sent.map(toTeamRequestField);
  const after = withChosen(fieldsWith([omar, namesake], ['Blue']), stored);
  // Omar is still offered. Player 7 is added at the end, since people with ids of their own aren't
  // matched by name and the new Karim has id 9.
  expect(after[0]?.options.map(({ id }) => id)).toEqual(['8', '9', '7']);
  const kept = storedValues(after, stored, true);
  expect(after.map((field) => serializeField(field, kept[field.id]))).toEqual(sent);
});

// Both fields have the key '1'. answerTo searches from the field's own place onwards first, so the
// second finds 'Omar' and not the first row with that key.
test('fields of one key are filled in each for itself, also when the request is changed', () => {
  const fields = ['Player 1', 'Coach 1'].map((label, place) =>
    parseField({ ...row(label, 'text_field'), field_Key: '1' }, place),
  );
  const answers = { 0: 'Karim', 1: 'Omar' };
  const sent = fields.map((field) => serializeField(field, answers[field.id as '0' | '1']));
  expect(sent.map(({ value }) => value)).toEqual(['Karim', 'Omar']);
  expect(storedValues(fields, sent.map(toTeamRequestField), false)).toEqual(answers);
});

// The last column is what the form shows; undefined means the app can't read the answer. In the
// 'Dropdown' case the stored id '0' is also the place of Blue, yet Red must be shown, because Blue
// is known by its name and '0' is only its place.
test.each([
  ['file_attachment', [], ['offer.pdf'], undefined],
  ['yes_no', [], [1], true],
  ['yes_no', [], ['perhaps'], undefined],
  ['signature', [], [{ id: 5, name: 'Omar' }], 'Omar'],
  ['Dropdown', [{ title: 'Blue' }], [{ id: '0', title: 'Red' }], 'Red'],
  ['multi_selection', [38, 40], [40], '40'],
])('an answer that another app has given to a %s stays as it is', (type, options, data, shown) => {
  const stored = { ...row('Answer', type, data), value: data[0] };
  const answers = [toTeamRequestField(stored, 0)];
  const [field] = withChosen([parseField(row('Answer', type, options), 0)], answers);
  if (!field) throw new Error('None');
  const value = storedValues([field], answers, true)[0];
  const given = givenIn(field, value);
  // For choices the form holds ids, so the first is turned into its option's name before
  // comparing. Other answers are compared as they are.
  const [id] = Array.isArray(given) ? given : [];
  expect(id ? field.options.find((option) => option.id === id)?.name : given).toBe(shown);
  // Even where nothing can be shown, the stored field_data and value are sent back unchanged.
  expect(serializeField(field, value)).toEqual(stored);
});

test('a yes-or-no question that a request was filed without is a no', () => {
  const field = parseField(row('Bus', 'yes_no'), 0);
  // There is no row for the field, so storedValue gives false even though isOwn is true, and that
  // is sent as 'No'.
  const sent = serializeField(field, storedValues([field], [], true)[0]);
  expect(sent).toMatchObject({ field_data: ['No'], value: 'No' });
});

test('a request says who asks, since when and for what', () => {
  const request = toTeamRequest(
    {
      id: 3,
      workflow: { id: 1, name: 'Trip' },
      requester: { id: 7, name: '', role: { name: 'Coach' } },
      created_by: { first_name: 'Omar' },
      created_at: '2026-12-01 10:00',
      fields: [{ field_label: 'Colours', field_data: [{ title: 'Red' }, { title: 'Blue' }] }],
    },
    0,
  );
  // The requester's name is empty, so the name comes from created_by, while the role is still the
  // requester's. The time is cut from the date, and a request without a status counts as pending.
  expect(request).toMatchObject({
    title: 'Trip',
    requester: 'Omar',
    role: 'Coach',
    date: '2026-12-01',
    status: 'Pending',
    workflowId: '1',
    fields: [{ label: 'Colours' }],
  });
});
