import { startClub } from '@/club-server/testing';
import { testInClub } from '@/data/shared/testing';

import { getClubMembers } from '../club/calls';
import {
  createViolation,
  deleteViolation,
  dismissViolation,
  getViolations,
  getViolationTypes,
  resolveViolation,
} from './calls';
import { isOpen, toViolation, toViolations, toViolationTypes } from './records';

const { sentBy } = testInClub(startClub);

test('a violation is reported, settled and deleted', async () => {
  const [type] = await getViolationTypes();
  const report = {
    memberId: '25',
    typeId: type?.id ?? '',
    severity: 'critical',
    description: 'Late',
  } as const;
  expect(await sentBy(() => createViolation({ ...report, fees: ' 12.50 ' }))).toEqual([
    [
      'POST /stakeholders_dashboard/complaints/create/',
      {
        club_member_id: 25,
        complaint_about: 'member',
        complaint_type_id: Number(type?.id),
        severity_level: 'critical',
        description: 'Late',
        extra_fees: '12.50',
      },
    ],
  ]);
  await createViolation({ ...report, fees: ' ' });
  const stored = () => getViolations('25');
  const [second, first] = (await stored()).items;
  expect(first).toMatchObject({ type: type?.name, severity: 'critical', status: 'open', fees: '12.50' });

  await resolveViolation(first?.id ?? '', 'Paid');
  expect(await sentBy(() => dismissViolation(second?.id ?? '', ' '))).toEqual([
    [expect.stringMatching('dismiss'), {}],
  ]);
  expect(await stored()).toMatchObject({
    items: [{ status: 'dismissed' }, { resolution: 'Paid' }],
    stats: { open: 0, fees: 12.5 },
  });
  await deleteViolation(second?.id ?? '');
  expect((await stored()).items.map(({ id }) => id)).not.toContain(second?.id);
  expect((await getClubMembers(9)).items.find(({ id }) => id === '25')?.openComplaints).toBe(0);
});

test.each([
  [{}, { id: '4', noId: true, type: '—', status: 'open', fees: '' }],
  [
    { complaint_type: { name: { title: 'Parking' } }, extra_fees: 12 },
    { type: 'Parking', fees: '' },
  ],
  [
    { complaint_type: 'Noise', state: 'closed' },
    { type: 'Noise', status: 'closed' },
  ],
])('violation %#', (row, expected) => {
  expect(toViolation(row, 4)).toMatchObject(expected);
});

test('what is settled in any word is no longer open', () => {
  const open = (status: string) => isOpen(toViolation({ status }, 0));
  expect(['Open', 'in review', 'RESOLVED', 'auto-dismissed', 'closed'].filter(open)).toEqual([
    'Open',
    'in review',
  ]);
});

test('totals may be missing, and types without an id are not offered', () => {
  expect(toViolations([{ id: 1 }])).toMatchObject({ items: [{ id: '1' }], stats: { total: 0, fees: 0 } });
  expect(toViolationTypes([{ id: 3, title: 'Parking' }, { name: 'Noise' }])).toEqual([
    { id: '3', name: 'Parking' },
  ]);
});
