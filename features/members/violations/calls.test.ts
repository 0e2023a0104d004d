import { startClub } from '@/club-server/testing';
import { testInClub } from '@/data/shared/testing';

import { getClubMembers } from '../club/calls';
import {
  createComplaint,
  deleteComplaint,
  dismissComplaint,
  getComplaints,
  getComplaintTypes,
  resolveComplaint,
} from './calls';
import { isOpen, toComplaint, toComplaints, toComplaintTypes } from './records';

const { sentBy } = testInClub(startClub);

test('a complaint is reported, settled and deleted', async () => {
  const [type] = await getComplaintTypes();
  const report = {
    memberId: '25',
    complaintTypeId: type?.id ?? '',
    severity: 'critical',
    description: 'Late',
  } as const;
  expect(await sentBy(() => createComplaint({ ...report, extraFees: ' 12.50 ' }))).toEqual([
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
  await createComplaint({ ...report, extraFees: ' ' });
  const stored = () => getComplaints('25');
  const [second, first] = (await stored()).items;
  expect(first).toMatchObject({
    violationType: type?.name,
    severity: 'critical',
    status: 'open',
    extraFees: '12.50',
  });

  await resolveComplaint(first?.id ?? '', 'Paid');
  expect(await sentBy(() => dismissComplaint(second?.id ?? '', ' '))).toEqual([
    [expect.stringMatching('dismiss'), {}],
  ]);
  expect(await stored()).toMatchObject({
    items: [{ status: 'dismissed' }, { resolutionNotes: 'Paid' }],
    stats: { open: 0, totalExtraFees: 12.5 },
  });
  await deleteComplaint(second?.id ?? '');
  expect((await stored()).items.map(({ id }) => id)).not.toContain(second?.id);
  expect((await getClubMembers(9)).items.find(({ id }) => id === '25')?.openComplaints).toBe(0);
});

test.each([
  [{}, { id: '4', noId: true, violationType: '—', status: 'open', extraFees: '' }],
  [
    { complaint_type: { name: { title: 'Parking' } }, extra_fees: 12 },
    { violationType: 'Parking', extraFees: '' },
  ],
  [
    { complaint_type: 'Noise', state: 'closed' },
    { violationType: 'Noise', status: 'closed' },
  ],
])('violation %#', (row, expected) => {
  expect(toComplaint(row, 4)).toMatchObject(expected);
});

test('what is settled in any word is no longer open', () => {
  const open = (status: string) => isOpen(toComplaint({ status }, 0));
  expect(['Open', 'in review', 'RESOLVED', 'auto-dismissed', 'closed'].filter(open)).toEqual([
    'Open',
    'in review',
  ]);
});

test('totals may be missing, and types without an id are not offered', () => {
  expect(toComplaints([{ id: 1 }])).toMatchObject({
    items: [{ id: '1' }],
    stats: { total: 0, totalExtraFees: 0 },
  });
  expect(toComplaintTypes([{ id: 3, title: 'Parking' }, { name: 'Noise' }])).toEqual([
    { id: '3', name: 'Parking' },
  ]);
});
