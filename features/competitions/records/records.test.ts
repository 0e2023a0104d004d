import { toAllCapabilities, toCapabilities } from './capabilities';
import { toCompetition } from './competition';
import { toCompetitionList } from './lists';
import { toMedia, toSessions } from './media';
import { toPodium, toRoster } from './people';
import { toDeletion, toWarnings } from './writes';

test.each([
  [
    {},
    { id: '', source: 'event', type: 'Championship', name: '—', status: 'DRAFT', gender: 'B', record: null },
  ],
  [
    { type: 'league', source: 'club' },
    { type: 'Championship', source: 'event' },
  ],
  [
    { location_type: 'INTERNAL', competition_status: 'completed', category: { name: 'Local' } },
    { locationScope: 'Internal', status: 'COMPLETED', category: 'Local' },
  ],
  [
    { from_age: '12', to_age: 16, players_count: '3', from_hour: '09:30:00' },
    { fromAge: null, toAge: 16, playersCount: 3, fromHour: '09:30' },
  ],
  [
    { location_coordinates: { lat: 1, lng: '2' }, courts: [7, { id: 4 }], record: {} },
    {
      locationCoordinates: null,
      courts: [
        { id: '0', noId: true, name: '—' },
        { id: '4', name: '' },
      ],
      record: { wins: 0 },
    },
  ],
])('competition %#', (answer, expected) => {
  expect(toCompetition(answer, 'event')).toMatchObject(expected);
});

test('a capability counts only as a plain yes, and types that nobody knows are none', () => {
  const odd = {
    type: 'League',
    has_podium: 'true',
    has_matches: 1,
    has_scope: true,
    fixed_scope: 'internal',
  };
  expect(toCapabilities(odd)).toMatchObject({
    hasPodium: false,
    hasMatches: false,
    hasScope: true,
    fixedScope: null,
  });
  expect(toAllCapabilities({ results: [odd, { type: 'camp' }, {}] })).toHaveLength(1);
});

test('a list without totals', () => {
  expect(toCompetitionList([{ status: ' ONGOING' }])).toMatchObject({
    rows: [{ id: '0', noId: true, status: 'DRAFT' }],
    totals: { League: 0 },
  });
});

test('people, medals, days and pictures', () => {
  const player = { player_id: 5, teams: [{ id: 1, name: 'U16' }, {}] };
  expect(toRoster({ assigned: [player] }).assigned).toMatchObject([{ id: '5', age: 0, teams: ['U16', '—'] }]);
  const podium = [
    { team_id: 4, team_name: 'U18' },
    { rank: '3', position: 'Bronze' },
    { opponent: 9, opponent_name: 'Lions' },
    { team: { id: 6, name: 'U16' } },
  ];
  expect(toPodium({ podium, teams: [{ id: 4, logo: 'x' }], players: [{}] })).toMatchObject({
    isGroup: true,
    podium: [
      { id: '4', name: 'U18', rank: 1, position: 'Gold' },
      { rank: 3, noId: true },
      { id: '9', name: 'Lions' },
      { id: '6', name: 'U16' },
    ],
    entrants: [{ photoUrl: 'x' }],
  });
  const swimmers = { sport_type: 'Individual', players: [{ player_id: 5 }] };
  expect(toPodium(swimmers).entrants).toMatchObject([{ id: '5' }]);
  const day = { start_time: '18:30:00', court: { id: 1, name: 'Pitch 1' }, location: 'Away' };
  expect(toSessions({ results: [day, { location: 'Away' }] })).toMatchObject([
    { startTime: '18:30', sessionType: 'Training', place: 'Pitch 1' },
    { place: 'Away' },
  ]);
  expect(toMedia({ images: [{ id: 1, url: 'b', image: 'a' }], videos: {} })).toEqual({
    images: [{ id: '1', url: 'a' }],
    videos: [],
  });
});

test.each([
  [{ deleted: true }, { isDeleted: true, dependents: [] }],
  [{ deleted: 'true' }, { isDeleted: false }],
  [null, { isDeleted: false, detail: '' }],
  [{ dependents: { participants: 3, attendance: 0, podium: '2' } }, { dependents: [['participants', 3]] }],
])('deletion %#', (answer, expected) => {
  expect(toDeletion(answer)).toMatchObject(expected);
});

test('one warning is enough', () => {
  const warnings = {
    stale_kpis: [{ id: 1, name: 'Passing' }],
    sessions_outside_period: [{ date: '2026-03-01' }],
  };
  expect(toWarnings({ warnings })).toEqual({
    ineligible: [],
    staleKpis: ['Passing'],
    strayDays: ['2026-03-01'],
  });
});
