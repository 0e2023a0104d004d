import { toPost } from '@/data/news/records';

import { eventMomentOf, valuesOf } from './composer/postValues';
import { eventMoment, plainText } from './shared/words';

test('an event whose hour isn’t known has none, and keeps its day', () => {
  const post = toPost({ title: 'Open day', event_date: '2026-03-05' });
  const values = valuesOf(post);
  expect(eventMoment('2026-03-05')).toBe('05 Mar 2026');
  expect(values).toMatchObject({ date: '2026-03-05', time: '' });
  expect(eventMomentOf(values)).toBe('2026-03-05');
  expect(eventMomentOf({ ...values, time: '18:30' })).toBe('2026-03-05T16:30:00.000Z');
});

test('only tags are taken out of a text', () => {
  expect(plainText('<p class="x">Under-8s (<8) &amp; 3 < 4<br/>come</p><!-- soon -->')).toBe(
    'Under-8s (<8) & 3 < 4 come',
  );
});
