import { statusTone } from './statusTone';

test.each([
  ['Present', 'positive'],
  ['Not attended', 'negative'],
  ['Inactive', 'negative'],
  ['Ongoing', 'negative'],
  ['Below average', 'negative'],
  ['scheduled', 'neutral'],
])('%s reads as %s', (status, tone) => expect(statusTone(status)).toBe(tone));
