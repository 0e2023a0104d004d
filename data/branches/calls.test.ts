import { startClub } from '@/club-server/testing';
import { testInClub } from '@/data/shared/testing';

import { createBranch, deleteBranch, getBranches, updateBranch } from './calls';
import { toBranch } from './records';

const { sentBy } = testInClub(startClub);

test('a branch comes, moves on the map and goes', async () => {
  const place = { lat: 30.1, lng: 31.2 };
  expect(await sentBy(() => createBranch({ name: ' North Hall ', coordinates: place }))).toEqual([
    ['POST /core/branches/', { name: 'North Hall', coordinates: place }],
  ]);
  const stored = async () => (await getBranches()).find(({ name }) => name.startsWith('North Hall'));
  const id = (await stored())?.id ?? '';
  await updateBranch(id, { name: 'North Hall 2' });
  expect(await stored()).toMatchObject({ name: 'North Hall 2', coordinates: place, inUse: false });
  expect(await sentBy(() => updateBranch(id, { name: 'North Hall', coordinates: null }))).toEqual([
    [`PATCH /core/branches/${id}/`, { name: 'North Hall', coordinates: {} }],
  ]);
  expect(await stored()).toMatchObject({ coordinates: null });
  await deleteBranch(id);
  expect(await stored()).toBeUndefined();
});

test.each([
  [
    { coordinates: { lat: '30', lng: 31 }, in_use: 'true' },
    { coordinates: null, inUse: false, name: '—' },
  ],
  [
    { club: { title: 'Sea' }, sports: ['Judo', { label: 'Golf' }, {}], teams_count: '3' },
    { club: 'Sea', sports: ['Judo', 'Golf'], teams: 3 },
  ],
])('branch %#', (row, expected) => {
  expect(toBranch(row, 0)).toMatchObject(expected);
});
