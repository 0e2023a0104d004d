import { act, waitFor } from '@testing-library/react-native';

import { held, startClub } from '@/club-server/testing';
import { getEvents } from '@/data/news/calls';
import { useSetRsvp } from '@/data/news/hooks';
import { toFeedItem } from '@/data/news/records';
import { renderInApp, testInClub } from '@/data/shared/testing';
import { plain } from '@/i18n/testing';

import { EMPTY_POST, eventMomentOf, valuesOf } from './composer/postValues';
import { eventMoment, htmlToText, plainText } from './shared/words';

const { club } = testInClub(startClub);

test('whoever thinks better of an answer has given the last one, however slow the first is', async () => {
  const { id = '' } = (await getEvents())[0] ?? {};
  const { result } = renderInApp(useSetRsvp);
  const answer = held();
  club().twist('POST *', { after: answer.until, times: 1 });
  const answers = (['going', 'maybe'] as const).map((status) => result.current.mutateAsync({ id, status }));
  await waitFor(() => expect(club().requests.at(-1)?.path).toMatch(/rsvp/));
  // Time enough for the second to overtake.
  await new Promise((resolve) => setTimeout(resolve, 50));
  answer.release();
  await act(() => Promise.all(answers));
  expect((await getEvents())[0]?.myRsvp).toBe('maybe');
});

test('an event whose hour isn’t known has none, and keeps its day', () => {
  // The clocks go forward at midnight.
  const moved = eventMomentOf({ ...EMPTY_POST, date: '2027-04-30' });
  expect(plain(eventMoment(moved ?? ''))).toBe('30 Apr 2027');
  expect(valuesOf(toFeedItem({ event_date: moved }))).toMatchObject({ date: '2027-04-30', time: '' });

  const post = toFeedItem({ title: 'Open day', event_date: '2026-03-05' });
  const values = valuesOf(post);
  expect(plain(eventMoment('2026-03-05'))).toBe('05 Mar 2026');
  expect(values).toMatchObject({ date: '2026-03-05', time: '' });
  expect(eventMomentOf(values)).toBe('2026-03-05');
  expect(eventMomentOf({ ...values, time: '18:30' })).toBe('2026-03-05T16:30:00.000Z');
});

test('a notice in both languages has a line for each', () => {
  const notice = '<p>10:00</p><p>التدريب يوم\nHIIT الأحد.</p><p>Training on Sunday.</p><p>Bring water.</p>';
  expect(plainText(notice)).toBe('10:00 التدريب يوم HIIT الأحد.\nTraining on Sunday. Bring water.');
});

test.each([
  ['<p class="x">Under-8s (<8) &amp; 3 < 4<br/>come</p><!-- soon -->', 'Under-8s (<8) & 3 < 4 come'],
  ['<video controls playsinline></video><ol reversed><li><bdi>Goal</bdi>!</li></ol>', 'Goal!'],
  ['Write to <office@club.example> or come by', 'Write to <office@club.example> or come by'],
  ['<b><i>Today</i></b>, see you there :)', 'Today, see you there :)'],
  ['<p>Fee <EGP 50 for members</p>', 'Fee <EGP 50 for members'],
  ['Ask <a.ali@club.example>, <Blue team>', 'Ask <a.ali@club.example>, <Blue team>'],
])('only tags are taken out of %j', (text, words) => {
  expect(plainText(text)).toBe(words);
  expect(htmlToText(text).replace('\n', ' ')).toBe(words);
});
