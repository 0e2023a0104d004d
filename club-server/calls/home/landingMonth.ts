import type { Club } from '../../club';
import { dateOf, period } from '../../dates';
import { number } from '../../fields';
import type { ClubContext } from '../../http';

/** The month that a landing page is about, and how the page names it. */
export function landingMonth(c: ClubContext, club: Club) {
  const month = number(c.req.query('month')) ?? club.now().getMonth() + 1;
  const year = number(c.req.query('year')) ?? club.now().getFullYear();
  const [from, to] = period(year, month);
  const label = new Date(Date.UTC(year, month - 1)).toLocaleDateString(
    c.req.header('language') === 'ar' ? 'ar-EG-u-nu-latn' : 'en-GB',
    { month: 'long', year: 'numeric', timeZone: 'UTC' },
  );
  const filter = { period: 'month', label, month, year, start_date: dateOf(from), end_date: dateOf(to) };
  return { from, to, filter };
}
