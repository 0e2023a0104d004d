import { expect, test } from './journey';
import type { Persona } from '../club-server/testing';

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
  ['/training-planner?tab=plans', 'admin', 'Returned (3)'],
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

    test(`what one came for stands first: ${[address, ...taps].join(', ')}`, async ({ page }) => {
      await page.goto(address);
      for (const tap of taps) await page.getByRole('tab', { name: tap, exact: true }).click();
      const row = (place: number) => page.getByTestId('row').filter({ visible: true }).nth(place);
      const last = TALL.includes(address) ? 0 : 2;
      await row(last).waitFor();
      const bar = page.getByRole('navigation').filter({ visible: true });
      const end = (await bar.count()) > 0 ? (await bar.boundingBox())?.y : 844;
      const [first, third] = [await row(0).boundingBox(), await row(last).boundingBox()];
      expect(first?.y).toBeLessThan(360);
      expect(third && third.y + third.height).toBeLessThan(end ?? 0);
    });
  });
}
