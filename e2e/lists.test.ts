import type { Persona } from '../club-server/testing';
import { expect, held, test } from './journey';

/** What stands above a list and is read by itself: where, for whom, by which call, and what it brings. */
const above: [address: string, persona: Persona, call: string, words: RegExp][] = [
  ['/news', 'player', 'GET /news/categories/', /^Announcements$/],
  ['/news', 'player', 'GET /news/events/', /^\d+ going$/],
  ['/training-planner?tab=requests', 'admin', 'GET */dashboard-training-plans-approval/', /^\d+ pending/],
];

for (const [address, signedInAs, call, words] of above) {
  test.describe(() => {
    test.use({ signedInAs });

    test(`what comes later moves nothing under the finger: ${call}`, async ({ page, club }) => {
      await page.setViewportSize({ width: 320, height: 568 });
      const answer = held();
      club.twist(call, { after: answer.until });
      await page.goto(address);
      const first = page.getByTestId('row').first();
      await first.waitFor();
      const before = await first.boundingBox();
      await expect(page.getByText(words)).toHaveCount(0);
      answer.release();
      await page.getByText(words).first().waitFor();
      expect((await first.boundingBox())?.y).toBe(before?.y);
    });
  });
}
