import '@/i18n/testing';

import { act, waitFor } from '@testing-library/react-native';

import { held, startClub } from '@/club-server/testing';
import { renderInApp, testInClub } from '@/data/shared/testing';
import { translator } from '@/i18n/translator';

import { getNotifications } from './calls';
import { lookOf } from './categories';
import { ageLabel, newFirst } from './feedRows';
import { useMarkNotificationsRead, useNotifications, useOpenInbox, useUnreadCount } from './hooks';
import { toNotification } from './records';

const { club, sentBy } = testInClub(startClub);

const FEED = 'GET /user-generals/notifications/';
const MARK = 'GET /user-generals/read-notifications/';

test.each([
  [{ is_read: null }, true],
  [{ read: true, unread: true }, false],
  [{ seen: 'false' }, false],
  [{ new: 0 }, false],
  [{}, true],
  [null, false],
])('%j is unread: %s', (row, unread) => {
  expect(toNotification(row, 0)).toMatchObject({ id: '1', noId: true, title: 'Notification', unread });
});

test.each([
  [{ notifications: [{}, {}], unread_count: 7, next: 'x' }, 7, 2],
  [{ data: { results: [{}, { read: 1 }], next: 'x' }, message: '' }, 1, 2],
  [{ data: [{}, {}], message: '', unread_count: 7, next: 'x' }, 2, 2],
  [{ items: [{}], unread: -1, next: null }, 1, null],
])('page %#', async (body, unreadCount, nextPage) => {
  club().twist(FEED, { status: 200, body, times: 1 });
  expect(await getNotifications()).toMatchObject({ unreadCount, nextPage });
});

test('what is marked is read at once, and unread again when the club refuses', async () => {
  const { result } = renderInApp(() => ({
    feed: useNotifications(),
    unread: useUnreadCount(),
    mark: useMarkNotificationsRead(),
  }));
  await waitFor(() => expect(result.current.unread).toBe(5));
  const first = () => result.current.feed.data?.pages[0]?.items[0];
  const shows = (unread: number, firstIsUnread: boolean) =>
    waitFor(() => expect([result.current.unread, first()?.unread]).toEqual([unread, firstIsUnread]));
  const mark = (id?: string) => result.current.mark.mutateAsync(id).catch(() => 'refused');
  const id = first()?.id;

  for (const [marked, left] of [
    [id, 4],
    [undefined, 0],
  ] as const) {
    const answer = held();
    club().twist(MARK, { after: answer.until, status: 400, times: 1 });
    void mark(marked);
    await shows(left, false);
    answer.release();
    await shows(5, true);
  }

  // The mark stays although the feed can't be read again.
  const reconnect = club().twist(FEED, { status: 400 });
  const sent = await sentBy(() => act(() => mark(id)));
  expect(sent[0]).toEqual([`${MARK}?notification_id=${id}`, {}]);
  await shows(4, false);
  reconnect();
  await act(() => mark());
  await shows(0, false);
});

test('whoever has looked far back doesn’t pay for it on every later screen', async () => {
  const { result } = renderInApp(useNotifications);
  await waitFor(() => expect(result.current.hasNextPage).toBe(true));
  const inbox = renderInApp(useOpenInbox);
  await act(() => result.current.fetchNextPage());
  inbox.unmount();
  await expect(sentBy(() => act(() => result.current.refetch()))).resolves.toHaveLength(1);
});

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const now = Date.parse('2026-03-04T10:00:00Z');
const before = (age: number) => new Date(now - age).toISOString();

test.each([
  [-HOUR, 'now'],
  [59_000, 'now'],
  [59 * MINUTE, '59m'],
  [90 * MINUTE, '1h'],
  [6 * DAY, '6d'],
  [8 * DAY, '1w'],
  [45 * DAY, '1mo'],
])('after %d ms the age reads %s', (age, label) =>
  expect(ageLabel(before(age), now, translator.t)).toBe(label),
);

test('what came within a day stands first', () => {
  const row = (id: number, created_at: string) => toNotification({ id, created_at }, 0);
  // No engine reads a zone that is written so, and phones read fewer forms than others.
  const rows = [row(3, ''), row(2, before(25 * HOUR)), row(1, '2026-03-03T11:00:00+00')];
  expect(newFirst(rows, now).map(({ id }) => id)).toEqual(['1', '3', '2']);
  expect(ageLabel('', now, translator.t)).toBe('');
});

test.each([
  ['team', 'Scoring', 'emoji_events'],
  ['', 'Your BOOKING', 'event_available'],
  ['cafeteria', '', 'restaurant'],
  ['news', 'Hello', 'notifications'],
])('a notification of type "%s" with the title "%s" shows %s', (type, title, icon) => {
  expect(lookOf(toNotification({ type, title }, 0)).icon).toBe(icon);
});
