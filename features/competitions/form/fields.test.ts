/*
 * Checks the rules of the form without rendering it: which questions are asked, when the form can
 * be saved and what is sent. New competitions run through a table of cases per type, edited ones
 * through raw records that pass toCompetition and fieldsOf first. Capabilities are built by
 * toCapabilities from flags, so the tests also depend on how the records are read.
 */
import { toCapabilities } from '../records/capabilities';
import { toCompetition } from '../records/competition';
import {
  competitionChanges,
  fieldsOf,
  isComplete,
  NEW_COMPETITION,
  questionsFor,
  statusFrom,
  toCompetitionInput,
} from './fields';
import type { CompetitionFields } from './fields';

/** The types as a club has them; the rest is not allowed. */
const MAY = {
  Championship: ['venue', 'scope', 'country', 'time_window', 'category', 'gender', 'age_range'],
  League: ['country', 'category', 'gender', 'age_range'],
  Camp: ['venue', 'time_window', 'attendance', 'kpis'],
};
/**
 * Puts has_ before each flag and sets it to true, so Camp yields has_venue, has_time_window,
 * has_attendance and has_kpis. Flags that aren't listed are absent rather than false.
 */
const may = (type: keyof typeof MAY, fixed_scope?: string) =>
  toCapabilities({
    type,
    fixed_scope,
    ...Object.fromEntries(MAY[type].map((flag) => [`has_${flag}`, true])),
  });

/**
 * The spaces around the name must be gone in what is sent, where it is 'Cup'.
 */
const CUP = {
  ...NEW_COMPETITION,
  name: ' Cup ',
  sportId: '1',
  startDate: '2026-03-02',
  endDate: '2026-03-05',
};
/**
 * An untouched new form is the start, so nothing can count as kept from a stored record.
 */
const asNew = (values: CompetitionFields) => ({ isNew: true, start: NEW_COMPETITION, values });
/**
 * Without seconds, as the form holds them; 09:00 is sent as 09:00:00.
 */
const HOURS = { fromHour: '09:00', toHour: '17:00' };
/**
 * The part of the input that is the same for each type.
 */
const always = { name: 'Cup', sportId: '1', startDate: '2026-03-02', endDate: '2026-03-05', description: '' };

/**
 * The values of asked are laid over CUP and those of needs over both. What is expected is always,
 * the type and sent together.
 */
interface Case {
  /**
   * May also hold answers to questions that aren't asked; these must not turn up in sent.
   */
  asked: Partial<CompetitionFields>;
  /**
   * Championship where it is left out.
   */
  type?: keyof typeof MAY;
  /** Where all of them take place. */
  fixed?: string;
  /** What is missing before it can be saved; each of them alone keeps it from that. */
  needs: Partial<CompetitionFields>;
  /**
   * Compared with toEqual, which treats a key that is undefined like one that is missing but fails
   * on any other extra key.
   */
  sent: object;
}

/**
 * The first case fills in a location and a country although the competition is in the club, and
 * neither is sent. The camp has a chosen scope of External, which its fixed scope overrules, and a
 * court, which a camp isn't asked for.
 */
const cases: [string, Case][] = [
  [
    'a championship on the club’s courts',
    {
      asked: { type: 'Championship', location: 'Elsewhere', country: 'Egypt', category: 'Local' },
      needs: { branchId: '1', courtIds: ['3'], fromHour: '09:00', toHour: '17:00' },
      sent: {
        locationScope: 'Internal',
        branchId: '1',
        courtIds: ['3'],
        fromHour: '09:00:00',
        toHour: '17:00:00',
        category: 'Local',
        gender: 'B',
        fromAge: null,
        toAge: null,
      },
    },
  ],
  [
    'a championship elsewhere',
    {
      asked: {
        scope: 'External',
        branchId: '1',
        courtIds: ['3'],
        ...HOURS,
        fromAge: '12',
        pin: { lat: 1, lng: 2 },
      },
      needs: { country: 'Greece' },
      sent: {
        locationScope: 'External',
        location: '',
        locationCoordinates: { lat: 1, lng: 2 },
        country: 'Greece',
        gender: 'B',
        fromAge: 12,
        toAge: null,
      },
    },
  ],
  [
    'a league, which has no venue',
    {
      type: 'League',
      asked: { toAge: '16' },
      needs: { country: 'Egypt', category: 'National' },
      sent: { country: 'Egypt', category: 'National', gender: 'B', fromAge: null, toAge: 16 },
    },
  ],
  [
    'a camp, which is always in the club',
    {
      type: 'Camp',
      fixed: 'Internal',
      asked: { scope: 'External', courtIds: ['3'] },
      needs: { branchId: '1', attendPer: 'Day', kpiIds: ['7'], ...HOURS },
      sent: { branchId: '1', fromHour: '09:00:00', toHour: '17:00:00', attendPer: 'DAY', kpiIds: ['7'] },
    },
  ],
];

test.each(cases)('%s', (_name, { type = 'Championship', fixed, asked, needs, sent }) => {
  const fields = { ...CUP, ...asked, type, ...needs };
  const capability = may(type, fixed);
  // Worked out once for the full fields. The needs hold neither type nor scope, so emptying one of
  // them later doesn't alter the questions.
  const asks = questionsFor(fields, capability);
  expect(isComplete(asNew(fields), asks)).toBe(true);
  // Puts one need at a time back to its value in NEW_COMPETITION. The name of the need is compared
  // along with the result, so that a failure tells which one it was; the cast only satisfies the
  // type checker.
  for (const need of Object.keys(needs)) {
    expect([need, isComplete(asNew({ ...fields, [need]: NEW_COMPETITION[need as 'name'] }), asks)]).toEqual([
      need,
      false,
    ]);
  }
  expect(toCompetitionInput(fields, asks)).toEqual({ ...always, type, ...sent });
});

test('of a type that nobody knows only the place is asked', () => {
  // Without capabilities the venue counts as given, and the Internal scope of CUP adds the club
  // and its courts. The place is a text, not true, so the filter leaves it out.
  const asks = questionsFor(CUP);
  expect(Object.entries(asks).flatMap(([name, asked]) => (asked === true ? name : []))).toEqual([
    'venue',
    'inClub',
    'courts',
  ]);
});

// Both ends are inclusive: with a start on 2 March an end on the same day fits, the day before
// doesn't, and 12 to 12 is a valid range of ages. An age of 'x' becomes NaN, which fails the
// comparison.
test.each([
  [{ endDate: '2026-03-01' }, false],
  [{ endDate: '2026-03-02' }, true],
  [{ fromAge: '12', toAge: '9' }, false],
  [{ fromAge: '12', toAge: '12' }, true],
  [{ fromAge: 'x' }, false],
  [{ name: ' ' }, false],
])('%j can be saved: %s', (change, expected) => {
  // Country and category are filled in because a league needs both, so only the change under test
  // can keep it from being saved.
  const league = { ...CUP, type: 'League', country: 'Egypt', category: 'Local', ...change } as const;
  expect(isComplete(asNew(league), questionsFor(league, may('League')))).toBe(expected);
});

describe('what is edited', () => {
  const capability = may('Championship');
  // Takes a raw record the way a stored competition reaches the form. The extra keys are spread
  // last and can replace defaults, as unknown does with start_date.
  const stored = (more: object) =>
    fieldsOf(
      toCompetition(
        {
          id: 4,
          name: 'Cup',
          sport: { id: 1, name: 'Judo' },
          start_date: '2026-03-02',
          end_date: '2026-03-05',
          from_age: 8,
          image: 'https://club.example/a.jpg',
          ...more,
        },
        'team',
      ),
    );
  // The second court is no record; it must not come out as an id, so courtIds holds only '3'.
  const inClub = {
    location_type: 'Internal',
    branch: { id: 1 },
    courts: [{ id: 3, name: 'Court' }, 'x'],
    from_hour: '09:00:00',
    to_hour: '17:00:00',
  };
  // The group that BOOKING names, as it is sent. Changing one member brings the other five along.
  const booked = {
    sportId: '1',
    startDate: '2026-03-02',
    endDate: '2026-03-05',
    fromHour: '09:00:00',
    toHour: '17:00:00',
    courtIds: ['3'],
  };
  const away = { location_type: 'External', location: 'Hall', location_coordinates: { lat: 1, lng: 2 } };
  // Values outside the known ones must not block a rename or slip into what is sent.
  const unknown = { location_type: 'Away', gender: 'X', start_date: '2026-03-02T00:00:00Z' };
  const cover = { uri: 'file:a', name: 'a', type: 'image/png' };

  // Each row holds the stored record, the edits and the expected request. Moving the end to 6
  // March sends all of booked, a removed pin or cover goes out as null, and a newly picked cover
  // wins over the removal of the old one.
  test.each<[object, Partial<CompetitionFields>, object]>([
    [inClub, {}, {}],
    [inClub, { endDate: '2026-03-06' }, { ...booked, endDate: '2026-03-06' }],
    [inClub, { courtIds: ['3', '4'], fromAge: '' }, { ...booked, courtIds: ['3', '4'], fromAge: null }],
    [away, { pin: null, coverUrl: null }, { locationCoordinates: null, image: null }],
    [{ ...away, location_coordinates: null }, { cover, coverUrl: null }, { image: cover }],
    [unknown, { name: 'Open' }, { name: 'Open' }],
    [
      unknown,
      { scope: 'External', country: 'Greece' },
      { locationScope: 'External', location: '', country: 'Greece' },
    ],
  ])('%#: what nobody has touched isn’t sent', (record, changes, expected) => {
    const start = stored(record);
    const form = { isNew: false, start, values: { ...start, ...changes } };
    // The questions follow the edited values, not the stored ones, so a switch of scope is judged
    // by what the new place needs.
    expect(isComplete(form, questionsFor(form.values, capability))).toBe(true);
    expect(competitionChanges(form, capability)).toEqual(expected);
  });

  test('elsewhere it needs what it has never had', () => {
    // This record has no branch, courts or hours. Moving it into the club asks for all of them, so
    // what was empty before no longer passes.
    const start = stored(away);
    const form = { isNew: false, start, values: { ...start, scope: 'Internal' as const } };
    expect(isComplete(form, questionsFor(form.values, capability))).toBe(false);
  });
});

// Pairs on either side of midnight UTC around 2 and 5 March, the first and last day of CUP; both
// days count as ongoing.
test.each([
  ['2026-03-01T23:59:00Z', 'SCHEDULED'],
  ['2026-03-02T00:00:00Z', 'ONGOING'],
  ['2026-03-05T23:59:00Z', 'ONGOING'],
  ['2026-03-06T00:00:00Z', 'COMPLETED'],
])('created at %s it is %s', (now, status) => {
  expect(statusFrom(CUP, new Date(now))).toBe(status);
});
