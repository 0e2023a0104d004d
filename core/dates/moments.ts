/** A moment by two clocks: one can be set by hand, the other may rest while the phone sleeps. */
export type Moment = readonly [date: number, uptime: number];

export const thisMoment = (): Moment => [Date.now(), performance.now()];

/** The most milliseconds that can have passed since. A clock that has been set back hides how many. */
export function timeSince([date, uptime]: Moment): number {
  const byDate = Date.now() - date;
  return byDate < 0 ? Infinity : Math.max(byDate, performance.now() - uptime);
}
