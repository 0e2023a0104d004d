/*
 * Runs the role calls against a test club and checks both the requests sent and what is read back,
 * then checks the feature tree and the row mapper on raw values. The first test is one chain: the
 * id from creation is used for the reading, the update and the deletion, so its steps can't be
 * reordered.
 */
import { startClub } from '@/club-server/testing';
import { testInClub } from '@/data/shared/testing';

import {
  createRole,
  deleteRole,
  getRoleDetail,
  getRoleLayouts,
  getRoles,
  getSystemFeatures,
  updateRole,
} from './calls';
import { buildFeatureTree, countFeatureNodes, flattenFeatureIds } from './featureTree';
import { toRole } from './records';

const { club, sentBy } = testInClub(startClub);

test('a role comes, changes and goes', async () => {
  const [area] = await getSystemFeatures();
  // The ids come parent first, so the two taken are the area itself and the first entry below it,
  // if it has one.
  const features = flattenFeatureIds(area ? [area] : []).slice(0, 2);
  const [layout] = await getRoleLayouts();
  const input = { name: 'Scout', description: 'Looks around', features, layoutId: layout?.id ?? 0 };
  const body = { type_name: 'Scout', description: 'Looks around', system_feature_ids: features };
  let id = '';
  // The assignment inside the callback puts the new id in the outer `id`, while `sentBy` gives
  // back the requests that were made.
  expect(await sentBy(async () => ({ id } = await createRole(input)))).toEqual([
    ['POST /stakeholders_dashboard/roles/create/', { ...body, layout_id: layout?.id }],
  ]);
  expect(await getRoleDetail(id)).toMatchObject({
    name: 'Scout',
    featureIds: features,
    layoutName: layout?.name,
  });

  // A null layout leaves `layout_id` out of the body, which is why the expected one doesn't name
  // it.
  expect(
    await sentBy(() => updateRole(id, { ...input, description: '', features: [], layoutId: null })),
  ).toEqual([
    [`PUT /stakeholders_dashboard/roles/${id}/`, { ...body, description: '', system_feature_ids: [] }],
  ]);
  // The update granted an empty list, so the count has to be 0 now.
  expect(await getRoles()).toContainEqual(expect.objectContaining({ id, permissionsCount: 0 }));
  await deleteRole(id);
  expect((await getRoles()).map((role) => role.id)).not.toContain(id);
});

test('a new role is read in or out of an envelope', async () => {
  // The answer is replaced for one request, with the record under `data`.
  club().twist('POST *', { status: 200, body: { data: { id: 8 } }, times: 1 });
  expect(await createRole({ name: 'x', description: '', features: [], layoutId: null })).toMatchObject({
    id: '8',
  });
});

test('what is switched off goes with its branch of the tree', () => {
  const nodes = [
    { id: 1, feature_name: 'Teams', children: [{ id: 2, children: null }, { id: 3 }, { id: '7' }] },
    { id: 4, is_enabled: false, children: [{ id: 5 }] },
    { id: 6, is_enabled: null },
  ];
  const tree = buildFeatureTree(nodes);
  // 4 is switched off and takes 5 with it; "7" is dropped because its id is a text; 6 stays, since
  // null is not false.
  expect(flattenFeatureIds(tree)).toEqual([1, 2, 3, 6]);
  expect(countFeatureNodes(tree)).toBe(4);
  expect(tree[0]?.children[0]).toEqual({ id: 2, name: '—', description: '', children: [] });
  // An envelope is not an array, so it gives an empty tree even though it holds nodes.
  expect(buildFeatureTree({ data: nodes, message: '' })).toEqual([]);
});

test.each([
  [
    { is_active: 'false', layout: { id: 0, name: 'Home' } },
    { isActive: true, layoutId: null, layoutName: 'Home' },
  ],
  [
    { is_active: false, layout: 'Home', is_system: 1 },
    { isActive: false, layoutId: null, layoutName: '', isSystem: true },
  ],
  [null, { id: '13', noId: true, name: '—', usersCount: 0, isSystem: false }],
])('role %#', (row, expected) => {
  // The mapper adds one to the position, so the null row at 12 gets "13". The text "false" doesn't
  // switch a role off, and a layout id of 0 reads as none.
  expect(toRole(row, 12)).toMatchObject(expected);
});
