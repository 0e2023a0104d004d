import { startClub } from '@/club-server/testing';
import { testInClub } from '@/data/shared/testing';

import { getNotificationMetadata, saveNotificationSettings } from './calls';
import { toNotificationMetadata } from './records';

const { club, sentBy } = testInClub(startClub);

test('what was switched is laid over what holds by now, and everything else goes back as it came', async () => {
  const before = await getNotificationMetadata();
  const [alerts, ...others] = before.groups;
  const first = alerts?.roles.find(({ enabled }) => !enabled);
  const sent = await sentBy(() =>
    saveNotificationSettings({ sms_notifications: true, [`${alerts?.key}/${first?.key}`]: true }),
  );
  expect(sent.slice(1).sort()).toEqual([
    [
      'PATCH /notification/club-notification-settings/',
      { ...before.general, sms_notifications: true, quiet_from_hour: 22 },
    ],
    ['POST /notification/bulk-update/', { role_based_notification: expect.any(Array) }],
  ]);
  const after = await getNotificationMetadata();
  expect(after.channels.find(({ key }) => key === 'sms_notifications')?.enabled).toBe(true);
  expect(after.groups[0]?.roles.find(({ key }) => key === first?.key)?.enabled).toBe(true);
  expect(after.groups.slice(1)).toEqual(others);
});

test.each(['PATCH /notification/*', 'POST /notification/*', 'GET /notification/*'])(
  'it isn’t saved when %s is refused',
  async (call) => {
    club().twist(call, { status: 400, body: { message: 'Not now.' }, times: 1 });
    await expect(saveNotificationSettings({})).rejects.toThrow('Not now.');
  },
);

test('odd answers are read as they are meant', () => {
  const { channels, groups } = toNotificationMetadata({
    message: '',
    data: {
      general_notifictation_settings: {
        daily_digest: 'True',
        email_notifications: '1',
        sms_notifications: 0,
        more: 5,
      },
      general_notification_settings: { push_notifications: true },
      roles: [
        { id: '3', name: 'Coach' },
        { id: 4, title: 'Parent' },
        { id: 5, type_name: 'Player' },
        { id: 6 },
        { name: 'x' },
      ],
      role_based_notifications: [
        { id: 9, title: 'News', personas: [3, '4', { persona: { id: 5 } }] },
        { name: 'Nameless', roles: null },
      ],
    },
  });
  expect(channels.map(({ key, enabled }) => [key, enabled])).toEqual([
    ['email_notifications', true],
    ['sms_notifications', false],
    ['daily_digest', false],
  ]);
  expect(groups.map(({ id, key, roles }) => [id, key, roles.map(({ enabled }) => enabled)])).toEqual([
    [9, '9', [true, true, true]],
    [NaN, 'Nameless', [false, false, false]],
  ]);
});
