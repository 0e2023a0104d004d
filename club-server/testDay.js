// Tests have a day and a zone of their own, so that they say the same on every day and every machine.

/** Away from UTC, so that a date that slips by a day shows. */
exports.zone = 'Africa/Cairo';

/**
 * A Wednesday morning. The sample club makes its records around the day on which it starts: in the middle of a month they
 * lie before and after it in that month, and from March on there are earlier months in the year.
 */
exports.start = Date.parse('2026-03-11T10:00:00+02:00');

/** Puts the clock forward, where it is called. Time goes on from there. A browser gets this function as text. */
exports.putForward = (milliseconds) => {
  const { now } = Date;
  Date.now = () => now() + milliseconds;
  globalThis.Date = new Proxy(Date, {
    construct: (Exact, given, made) =>
      Reflect.construct(Exact, given.length > 0 ? given : [Date.now()], made),
  });
};
