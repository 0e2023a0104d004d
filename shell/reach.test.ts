import { openUrl } from '@/platform/openUrl';

import { reach } from './reach';

jest.mock('@/platform/openUrl', () => ({ openUrl: jest.fn(() => Promise.resolve()) }));

test.each([
  ['tel:01001234567 / 01112345678', 'tel:01001234567'],
  ['tel:٠١٠٠ ١٢٣ ٤٥٦٧ / ٠١١١ ٢٣٤ ٥٦٧٨', 'tel:01001234567'],
  ['tel:0100-123-4567 - 0111-234-5678', 'tel:01001234567'],
  ['tel:0100–123–4567 – 0111–234–5678', 'tel:01001234567'],
  ['tel:01001234567 & 01112345678', 'tel:01001234567'],
  ['tel:+20 1001234567', 'tel:+201001234567'],
  ['tel:02/27356789', 'tel:0227356789'],
  ['tel:00971 50 - 1234567', 'tel:00971501234567'],
  ['tel:0223456789,123', 'tel:0223456789,123'],
  ['mailto:a/b@club.test', 'mailto:a/b@club.test'],
])('%s reaches %s', (written, reached) => {
  reach(written);
  expect(openUrl).toHaveBeenLastCalledWith(reached);
});
