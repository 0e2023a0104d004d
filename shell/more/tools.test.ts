import '@/i18n/testing';

import { translator } from '@/i18n/translator';

import { descriptionOf, sectionsFor } from './tools';

const offered = (...allowed_features: string[]) => {
  const session = { isAuthenticated: true, user: { allowed_features } };
  const tools = sectionsFor(session).flatMap((section) => section.tools);
  return Object.fromEntries(tools.map((tool) => [tool.key, descriptionOf(translator.t, session, tool)]));
};

test.each([
  [[], { settings: 'Account' }],
  // The hall of a screen without a door to any of its rooms.
  [['Medical Hub', 'Members'], { settings: 'Account' }],
  [['My Medication (Player View)'], { medical: 'My medications', settings: 'Account' }],
  [
    ['Rewards-Hub', 'Dashboard Settings - Club'],
    { rewards: 'Leaderboard & certificates', settings: 'Club, roles & alerts' },
  ],
  [
    ['Workflows Report', 'Court Reservations', 'Contracts'],
    {
      reservations: 'Court bookings & free slots',
      workflows: 'Requests & approvals',
      contracts: 'Players, coaches & staff',
      settings: 'Account',
    },
  ],
])('with %j the directory says %j', (rights, tools) => {
  expect(offered(...rights)).toEqual(tools);
});
