import { startClub } from '@/club-server/testing';
import { testInClub } from '@/data/shared/testing';

import {
  createContract,
  deleteContract,
  getContract,
  getContracts,
  getContractsCount,
  getContractTypes,
  renewContract,
  updateContract,
} from './calls';
import { toContract } from './records';
import type { ContractInput } from './records';

const { sentBy } = testInClub(startClub);
const BASE = '/stakeholders_dashboard/contracts/';

const input: ContractInput = {
  memberId: '2',
  contractTypeId: '4',
  title: 'Summer camp',
  startDate: '2027-01-01',
  endDate: '2027-06-30',
  salary: '1500.5',
  currency: 'EGP',
  notes: '',
  document: null,
};

test('a contract is made, changed, renewed and deleted', async () => {
  const before = await getContractsCount();
  expect(await sentBy(() => createContract({ ...input, memberId: '' }))).toEqual([
    [
      `POST ${BASE}`,
      {
        contract_type: '4',
        title: 'Summer camp',
        start_date: '2027-01-01',
        end_date: '2027-06-30',
        salary: '1500.5',
        currency: 'EGP',
      },
    ],
  ]);
  const found = async () => (await getContracts(1, 'summer camp')).items;
  const [made] = await found();
  expect(made).toMatchObject({
    memberName: '',
    salary: 1500.5,
    contractType: 'Consultancy',
    status: 'Active',
  });
  const id = made?.id ?? '';
  await updateContract(id, { ...input, endDate: '2027-07-31' });
  const [changed] = await found();
  expect(changed && (await getContract(changed))).toMatchObject({ memberId: '2', endDate: '2027-07-31' });
  // Meanwhile it has another member, or the server finds no whole names.
  expect(changed && (await getContract({ ...changed, memberName: 'Nobody' }))).toMatchObject({ id });
  await renewContract(id, { ...input, startDate: '2027-08-01', endDate: '2027-12-31' });
  expect((await getContractsCount()).total).toBe(before.total + 2);
  await deleteContract(id);
  expect(await found()).toHaveLength(1);
  expect(await getContractTypes()).toContainEqual({ id: '4', name: 'Consultancy' });
});

test.each([
  [{ end_date: '2026-03-10T10:00:00Z' }, { endDate: '2026-03-10', status: 'Expired' }],
  [{ end_date: '2026-03-11 10:00' }, { endDate: '2026-03-11', status: 'Active' }],
  [{ end_date: '2020-01-01', status: 'ACTIVE' }, { status: 'ACTIVE' }],
  [{}, { id: '7', noId: true, memberName: '', title: '', status: '', salary: 0 }],
  [
    { user: { id: 5, first_name: 'Mona', last_name: 'Ali' }, user_type: { name: 'Coach' } },
    { memberId: '5', memberName: 'Mona Ali', userType: 'Coach' },
  ],
  [
    { user: 26, user_name: 'Mona Ali' },
    { memberId: '26', memberName: 'Mona Ali' },
  ],
  [
    { member: 'Mona', member_id: 8, salary: '1500.50' },
    { memberId: '8', memberName: 'Mona', salary: 1500.5 },
  ],
  [{ member: { id: 8 }, user_id: 3 }, { memberId: '8' }],
  [
    { contract_type: { title: 'Part-time' }, currency: { name: 'EGP' } },
    { contractType: 'Part-time', currency: 'EGP' },
  ],
])('contract %#', (row, expected) => {
  expect(toContract(row, 7)).toMatchObject(expected);
});
