import type { Locator } from '@playwright/test';

import type { Persona } from '../club-server/testing';
import { expect, held, test } from './journey';

/** Every list of the app: its address, who sees it there, and the tabs that lead on to it. */
const lists: [address: string, persona: Persona, ...taps: string[]][] = [
  ['/athletes?tab=players', 'admin'],
  ['/athletes?tab=athletes', 'admin'],
  ['/members?tab=system', 'admin'],
  ['/members?tab=board', 'admin'],
  ['/members?tab=club', 'admin'],
  ['/team-detail?id=1&tab=roster', 'admin'],
  ['/matches?tab=list', 'admin'],
  ['/matches?tab=rivals', 'admin'],
  ['/medical?tab=follow', 'admin'],
  ['/medical?tab=medication', 'admin'],
  ['/medical-exam-review', 'admin'],
  ['/events', 'admin'],
  ['/contracts', 'admin'],
  ['/schedule', 'coach'],
  ['/reservations?tab=reserve', 'admin'],
  ['/aiplans?tab=nutrition', 'admin'],
  ['/aiplans?tab=development', 'admin'],
  ['/training-planner?tab=requests', 'admin'],
  ['/training-planner?tab=plans', 'admin'],
  ['/training-planner?tab=plans', 'admin', 'Returned'],
  ['/coach-evaluations?tab=coaches', 'admin'],
  ['/coach-evaluations?tab=evaluations', 'admin'],
  ['/coach-evaluations?tab=anomalies', 'admin', 'Alerts'],
  ['/coach-evaluations?tab=anomalies', 'admin', 'Rules'],
  ['/championships', 'admin'],
  ['/rewards', 'admin'],
  ['/rewards', 'admin', 'Certificates'],
  ['/news', 'admin'],
  ['/workflows', 'admin', 'Request'],
  ['/workflows', 'admin', 'Review'],
  ['/workflows', 'admin', 'Builder'],
  ['/qrcodes', 'admin', 'QR Taps'],
  ['/logs?tab=security', 'admin'],
  ['/settings?tab=branches', 'admin'],
  ['/settings?tab=roles', 'admin'],
  ['/streak-leaderboard', 'player'],
  ['/crm-members', 'admin'],
  ['/crm-support', 'admin'],
  ['/crm-events', 'admin'],
  ['/crm-events', 'admin', 'Registrations'],
  ['/crm-facilities', 'admin'],
  ['/crm-facilities', 'admin', 'Bookings'],
  ['/crm-volunteers', 'admin'],
  ['/crm-volunteers', 'admin', 'Shifts'],
  ['/crm-campaigns', 'admin'],
];

/** A post has its picture, and a court all hours of its day. */
const TALL = ['/news', '/reservations?tab=reserve'];

for (const [address, signedInAs, ...taps] of lists) {
  test.describe(() => {
    test.use({ signedInAs });

    test(`what one came for stands first: ${[address, ...taps].join(', ')}`, async ({ page, club }) => {
      const open = async () => {
        await page.goto(address);
        for (const tap of taps) await page.getByRole('tab', { name: new RegExp(`^${tap}`) }).click();
      };
      const placeOf = async (one: Locator) => {
        const { y = Infinity, height = 0 } = (await one.boundingBox()) ?? {};
        return { top: y, bottom: y + height };
      };
      await open();
      const row = (place: number) => page.getByTestId('row').filter({ visible: true }).nth(place);
      const whole = TALL.includes(address) ? 0 : 2;
      await row(whole).waitFor();
      const bar = page.getByRole('navigation').filter({ visible: true });
      const end = (await bar.count()) > 0 ? (await placeOf(bar)).top : 844;
      expect((await placeOf(row(0))).top).toBeLessThan(360);
      if (whole > 0) expect((await placeOf(row(whole))).bottom).toBeLessThan(end);

      // Nor does anybody have to look for the way out of a failure.
      club.twist('GET *', { status: 400 });
      await open();
      const again = page.getByRole('button', { name: 'Try again' }).filter({ visible: true }).first();
      expect((await placeOf(again)).bottom).toBeLessThan(end);
    });
  });
}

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
