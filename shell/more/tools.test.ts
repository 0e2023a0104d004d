import '@/i18n/testing';

import { translator } from '@/i18n/translator';

import { descriptionOf, sectionsFor } from './tools';

const offered = (...allowed_features: string[]) => {
  const session = { isAuthenticated: true, user: { allowed_features } };
  const tools = sectionsFor(session).flatMap((section) => section.tools);
  const plain = (text: string) => text.replace(/[\u2068\u2069]/g, '').replaceAll('\u00A0', ' ');
  return Object.fromEntries(
    tools.map((tool) => [tool.key, plain(descriptionOf(translator.t, session, tool))]),
  );
};

test.each([
  [[], { settings: 'Account' }],
  // The hall of a screen without a door to any of its rooms.
  [['Medical Hub', 'Members'], { settings: 'Account' }],
  [['Rewards-Hub'], { rewards: 'Certificates', settings: 'Account' }],
  [
    ['Rewards-Hub', 'Leaderboard-Teams', 'Dashboard Settings - Club'],
    { rewards: 'Leaderboard & certificates', settings: 'Account, Club' },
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
