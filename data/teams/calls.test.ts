/*
 * Takes teams through the calls against a test club: a team from its making to its deletion, a
 * player from joining to leaving, and a staff that is emptied. What was stored is read back
 * through other calls, as the writes return nothing, and `sentBy` shows the exact body where its
 * form matters. The tests after these give made-up answers to the readers and need no club.
 */
import { startClub } from '@/club-server/testing';
import { getPlayers } from '@/data/players/calls';
import { testInClub } from '@/data/shared/testing';
import { getSportDetails } from '@/data/sports/calls';

import {
  addTeam,
  assignPlayersToTeam,
  assignTeamStaff,
  deleteTeam,
  getPlayerStatusList,
  getTeamDetail,
  getTeamPlayers,
  removePlayerFromTeam,
  updatePlayerStatus,
  updateTeam,
} from './calls';
import type { TeamInput } from './calls';
import { genderCode, genderLabel } from './choices';
import { toTeamDetail, toTeamPerson } from './records';

const { sentBy } = testInClub(startClub);

/**
 * Also the base of the edit below. Classification '3' is read back as 'Youth'.
 */
const input: TeamInput = {
  name: 'U15 Blue',
  sportId: '1',
  coachIds: [],
  gender: 'Girls',
  attendancePer: 'Session',
  fromAge: '13',
  toAge: '15',
  branchId: '1',
  classificationId: '3',
  trainingLocation: 'Hall 2',
  kpiIds: [],
  image: null,
};

test('a team comes, changes and goes', async () => {
  await addTeam(input);
  // `addTeam` doesn't return the new team, so its id is found by name among the teams of its
  // sport.
  const id = (await getSportDetails('1')).find(({ name }) => name === input.name)?.id ?? '';
  expect(await getTeamDetail(id)).toMatchObject({
    id,
    sportId: '1',
    gender: 'Girls',
    attendancePer: 'Session',
    fromAge: '13',
    classification: 'Youth',
    branch: 'Main Grounds',
    location: 'Hall 2',
    coaches: [],
  });

  // Holds what the form has to leave out: 'abc', 'x7' and the empty classification aren't numbers.
  // The null sport is replaced by '1' in the call.
  const edit = { ...input, sportId: null, coachIds: ['5', 'abc'], classificationId: '', kpiIds: ['3', 'x7'] };
  const [[address, body] = []] = await sentBy(() => updateTeam(id, { ...edit, sportId: '1' }));
  expect(address).toBe(`PATCH /stakeholders_dashboard/teams/update-delete-team/${id}/`);
  // An exact match, so a field too many fails as well: neither `classification` nor `icon` may be
  // there. The gender goes as a code, the attendance in capitals and the KPIs as one JSON text.
  expect(body).toEqual({
    name: 'U15 Blue',
    sport: '1',
    coach: '5',
    gender: 'F',
    attend_per: 'SESSION',
    from_age: '13',
    to_age: '15',
    branch: '1',
    location: 'Hall 2',
    kpis: '[3]',
  });
  await deleteTeam(id);
  await expect(getTeamDetail(id)).rejects.toMatchObject({ status: 404 });
});

test('players join, are made captain and leave', async () => {
  const team = (await getSportDetails('1'))[0]?.id ?? '';
  const members = await getTeamPlayers(team);
  const { items } = await getPlayers(1);
  // Someone who isn't in the team yet; otherwise joining would change nothing.
  const newcomer = items.find(({ id }) => !members.some((member) => member.id === id))?.id ?? '';
  // Reads the roster anew at each call, so it shows what the last write did.
  const stored = async () => (await getTeamPlayers(team)).find(({ id }) => id === newcomer);

  await assignPlayersToTeam(team, [newcomer]);
  expect(await stored()).toMatchObject({ isCaptain: false });
  const [status] = await getPlayerStatusList();
  const statusIds = [status?.id ?? ''];
  await updatePlayerStatus({ playerId: newcomer, teamId: team, statusIds, isCaptain: true });
  // The status was sent by its id and comes back by its name.
  expect(await stored()).toMatchObject({ isCaptain: true, status: status?.name });
  await removePlayerFromTeam(team, newcomer);
  expect(await stored()).toBeUndefined();

  // Without a team, `team_id` is missing from the body altogether, and the ids are numbers there.
  const teamless = () => updatePlayerStatus({ playerId: newcomer, statusIds, isCaptain: false });
  const [[, body] = []] = await sentBy(teamless);
  expect(body).toEqual({ player_id: Number(newcomer), status_ids: statusIds.map(Number), is_captain: false });
});

test('a team can be left without staff', async () => {
  // The team must have a coach to begin with, or the empty staff at the end would prove nothing.
  const team = (await getSportDetails('1')).find(({ coach }) => coach)?.id ?? '';
  expect((await sentBy(() => assignTeamStaff(team, [])))[0]?.[1]).toEqual({ coach: '' });
  expect((await getTeamDetail(team)).coaches).toEqual([]);
});

test.each([
  [{ sport: { id: 3, name: 'Swimming' } }, { sport: 'Swimming', sportId: '3' }],
  [{ sport: 3 }, { sport: '', sportId: '3' }],
  [{ attend_per: 'per_session' }, { attendancePer: 'Session' }],
  [
    { attendance_per: 'daily', from_age: 0, to_age: 12 },
    { attendancePer: 'Day', fromAge: '', toAge: '12' },
  ],
  [{ team_kpis: [4, { kpi_id: 5, name: 'Speed' }, { name: 'x' }] }, { kpis: [{ id: '4' }, { id: '5' }] }],
  [null, { id: '9', name: '—', attendancePer: '', coaches: [] }],
])('team %#', (answer, expected) => {
  // '9' is the id that was asked for, which stands in when the answer has none. An age of 0 reads
  // as not given, a KPI may be a bare number, and one without an id is dropped.
  expect(toTeamDetail('9', answer)).toMatchObject(expected);
});

test.each([
  [
    {
      status: [
        { id: 2, name: 'Injured' },
        { id: 3, name: 'Available' },
      ],
    },
    { id: '1', noId: true, status: 'Injured', statuses: ['Injured', 'Available'], statusIds: ['2', '3'] },
  ],
  [
    { player_id: 7, status: 'Fit', status_ids: [4] },
    { id: '7', statuses: ['Fit'], statusIds: ['4'] },
  ],
])('member %#', (row, expected) => {
  // In the first row one list of records gives both names and ids. In the second the name is plain
  // text and the ids have a list of their own.
  expect(toTeamPerson(row, 0)).toMatchObject(expected);
});

test('genders are read as they come and written as the server has them', () => {
  // 'both' is shown as it came, but written as 'B'.
  expect(['B', 'girls', 'M', 'both', ''].map(genderLabel)).toEqual(['Mixed', 'Girls', 'Boys', 'both', '']);
  expect(['Mixed', 'Both', ' boys', 'f', 'x'].map(genderCode)).toEqual(['B', 'B', 'M', 'F', 'x']);
});
