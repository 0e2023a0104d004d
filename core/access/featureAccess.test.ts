import { startClub } from '@/club-server/testing';
import { canAccessAnySettingsTab, canAccessFeature } from '@/core/access/featureAccess';
import { CRM_MODULES, FEATURE_ALIASES } from '@/core/access/featureKeys';
import type { FeatureKey } from '@/core/access/featureKeys';
import { APP_PERMISSION, EXTRA_PERMISSIONS } from '@/core/access/permissions';
import { hasFeature, resolvePersona } from '@/core/access/personas';
import * as config from '@/core/config';
import { fetchProfile } from '@/core/session/calls';

const user = (...names: string[]) => ({ allowed_features: names });

test('the app spells each permission as the club does', async () => {
  const club = await startClub();
  jest.replaceProperty(config, 'API_URL', club.url);
  const { allowed_features: all } = await fetchProfile(club.tokenFor('admin')).finally(club.close);
  const known = Object.values({ ...APP_PERMISSION, ...EXTRA_PERMISSIONS });
  expect(known.toSorted()).toEqual((all as string[]).toSorted());
});

test('a key is opened by the permission that it is named after', () => {
  const letters = (text: string) => text.toLowerCase().replace(/[^a-z]/g, '');
  const otherwise = Object.entries<string[]>(FEATURE_ALIASES).filter(([key, names]) => {
    const words =
      key
        .split(/[.-]/)
        .at(-1)
        ?.match(/[A-Z]?[a-z]+/g) ?? [];
    return !names.some((name) => words.every((word) => letters(name).includes(letters(word).slice(0, 4))));
  });
  expect(Object.fromEntries(otherwise)).toEqual({
    'members.viewUserProfile': ['Users Profile'],
    'athletes.roster': ['Athletes'],
    'rewards.addCertificate': ['Rewarding-Certificates - Create', 'Rewarding-Certificates'],
    championships: ['Competitions', 'Competitions - List'],
    facilities: ['Reservations'],
    'trainingplanner.dashboard': ['Training Plan - Overview'],
    'trainingplanner.requests': ['Training Plan - Approvals'],
    'medical.examReport.document': ['Medical Exams'],
    'crm-facilities': ['CRM-Bookings', 'CRM'],
    qrcodes: ['QR'],
    'settings.general': ['Dashboard Settings - Club'],
  });
});

test.each<[granted: string[], open: FeatureKey[], closed: string[]]>([
  [[], ['settings', 'schedule', 'index', 'account', 'more'], ['sports', 'Settings', 'News']],
  [['View Sports'], ['sports'], ['sports.teams', ' sports']],
  [[' SPORTS '], ['sports', 'Sports'], ['View Sports']],
  [['News'], ['News'], ['news']],
  [['add sport'], ['Add Sport'], ['sports.addTeam']],
  [['CRM'], ['crm', ...CRM_MODULES.map(({ key }) => key)], []],
  [['CRM-Support'], ['crm', 'crm-support'], ['crm-members', 'crm-facilities']],
  [['constructor'], [], ['toString']],
])('%j opens %j and not %j', (granted, open, closed) => {
  expect(open.filter((key) => !canAccessFeature(user(...granted), key))).toEqual([]);
  expect(closed.filter((key) => canAccessFeature(user(...granted), key as FeatureKey))).toEqual([]);
});

test('a single permission is asked for by its name alone', () => {
  expect(hasFeature(user('teams'), ' Teams ')).toBe(true);
  expect(hasFeature(user('', 'teams'), '  ')).toBe(false);
  expect(hasFeature({ allowed_features: 'teams' }, 'teams')).toBe(false);
});

test.each([
  [' Coach ', 'coach'],
  ['PHYSIOTHERAPIST', 'physiotherapist'],
  ['Head Coach', 'admin'],
  ['', 'admin'],
  [7, 'admin'],
  [undefined, 'admin'],
])('a layout of %j is the persona %s', (layout, persona) => {
  expect(resolvePersona({ layout })).toBe(persona);
});

test('one open tab is enough for the settings, and nobody has one', () => {
  expect(canAccessAnySettingsTab(user('Dashboard Settings - Club'))).toBe(true);
  expect(canAccessAnySettingsTab(user('Dashboard Settings'))).toBe(false);
  expect(canAccessAnySettingsTab(null)).toBe(false);
});
