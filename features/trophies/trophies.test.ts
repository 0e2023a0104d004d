import { startClub } from '@/club-server/testing';
import { testInClub } from '@/data/shared/testing';

import { getTopAthletes, getTrophyMap, getTrophyReport } from './calls';
import { activeFilterCount, EMPTY_TROPHY_FILTERS } from './filters/values';
import type { TrophyFilterValues } from './filters/values';
import { clusterEntries, groupByCountry, legsOf, regionForPoints, trailPath } from './map/places';
import { toEntry } from './map/records';
import { toAthleteTrophyDetail } from './report/records';
import { cumulated, trendMonths } from './report/trend';

const { sentBy } = testInClub(startClub);
const { signal } = new AbortController();
const filtered = (some: Partial<TrophyFilterValues>) => ({ ...EMPTY_TROPHY_FILTERS, ...some });

test('each view asks for what it filters by, in its own words', async () => {
  const filters = filtered({
    search: ' ',
    sports: ['3', 'x', '7'],
    medals: ['Silver', 'Gold'],
    countries: ["Côte d'Ivoire", 'Egypt'],
    timePeriod: 'last_12_months',
  });
  const asked = async (read: () => Promise<unknown>) =>
    (await sentBy(read)).map(([call]) =>
      decodeURIComponent(String(call).replace('GET /stakeholders_dashboard/', '')),
    );
  expect(await asked(() => getTrophyMap(EMPTY_TROPHY_FILTERS, signal))).toEqual(['player-trophy-trail/']);
  expect(await asked(() => getTrophyMap(filters, signal))).toEqual([
    "player-trophy-trail/?sports=[3,7]&rank=['Silver','Gold']",
  ]);
  expect(await asked(() => getTrophyReport(filters, signal))).toEqual([
    "trophy-trail-report/?time_period=last_12_months&countries=['Côte d\\'Ivoire','Egypt']&sports=[3,7]&medals=['Silver','Gold']",
  ]);
  const since = filtered({ timePeriod: 'last_12_months', fromDate: '2026-02-01' });
  expect(await asked(() => getTopAthletes(since, 2, signal))).toEqual([
    'top-athletes/?from_date=2026-02-01&page=2',
  ]);
});

test('the map and the report count the same medals', async () => {
  const filters = filtered({ medals: ['Gold'], holder: 'team' });
  const { entries, rankings } = await getTrophyMap(filters, signal);
  const report = await getTrophyReport(filters, signal);
  expect(entries.length).toBeGreaterThan(0);
  expect(rankings).toEqual({ Gold: entries.length, Silver: 0, Bronze: 0 });
  expect(report.counts).toEqual(rankings);
  expect(report.athletesWithMedals).toBe(0);
});

test.each([
  [{}, { id: 'entry-4', medal: null, coordinates: null, holder: 'individual', sport: null }],
  [
    { place: ' 1st', sport: 'Judo', category: 'Local' },
    { medal: 'Gold', sport: null, category: '' },
  ],
  [
    { place: '4', type: '', event: 'Cup' },
    { medal: null, event: 'Cup' },
  ],
  [{ place: 1 }, { place: '', medal: null }],
  [
    { country_coordinates: null, coordinates: { latitude: '30.1', lon: 31.2 } },
    { coordinates: { lat: 30.1, lng: 31.2 } },
  ],
  [{ country_coordinates: 'Cairo', coordinates: { lat: 1, lng: 2 } }, { coordinates: null }],
  [{ coordinates: { lat: 91, lng: 20 } }, { coordinates: null }],
])('a win sent as %j', (row, expected) => {
  expect(toEntry(row, 4)).toMatchObject(expected);
});

const win = (id: string, place: string, date: string, at?: [number, number], country = '') =>
  toEntry({ id, place, date, country, coordinates: at && { lat: at[0], lng: at[1] } }, 0);

test('wins a metre apart share a pin, which looks like the best of them', () => {
  const wins = [
    win('1', '3', '', [30.044421, 31.235712]),
    win('2', '2', '', [30.044424, 31.235709], 'Egypt'),
    win('3', '9', '', [10, 20], 'Chad'),
    win('4', '1', '', undefined, 'Egypt'),
  ];
  expect(clusterEntries(wins)).toMatchObject([
    { label: 'Chad', best: null, entries: [{ id: '3' }] },
    { label: 'Egypt', best: 'Silver', coordinates: { lat: 30.044421 }, counts: { Silver: 1, Bronze: 1 } },
  ]);
  expect(groupByCountry(wins)).toMatchObject([
    { name: 'Egypt', count: 2, coordinates: [{ lat: 30.044424 }] },
    { name: 'Chad', count: 1 },
  ]);
});

test('the trail goes from win to win, and each way is drawn once', () => {
  const [home, away]: [number, number][] = [
    [1, 1],
    [2, 2],
  ];
  const trail = trailPath([
    win('4', '1', '2026-05-01', home),
    win('2', '1', '2026-03-01', home),
    win('1', '1', '2026-03-01', home),
    win('3', '1', '2026-04-01', away),
    win('5', '1', '2026-06-01'),
  ]);
  expect(trail.map(({ lat }) => lat)).toEqual([1, 2, 1]);
  expect(legsOf(trail)).toHaveLength(1);
});

test('a region has room for its points, and never more than phones can show', () => {
  const region = (...points: [number, number][]) => {
    const found = regionForPoints(points.map(([lat, lng]) => ({ lat, lng })));
    return found && [found.latitude, found.longitude, found.latitudeDelta, found.longitudeDelta];
  };
  expect(region()).toBeNull();
  expect(region([10, 20])).toEqual([10, 20, 6, 6]);
  expect(region([0, 0], [10, 50])).toEqual([5, 25, 16, 80]);
  expect(region([-80, -170], [80, 170])).toEqual([0, 0, 170, 350]);
});

test('dates and period are one filter, and blanks are none', () => {
  expect(activeFilterCount(filtered({ search: ' ' }))).toBe(0);
  expect(activeFilterCount(filtered({ timePeriod: 'last_12_months', fromDate: '2026-02-01' }))).toBe(1);
});

test('the curve ends with the last medal and shows a year at most', () => {
  const months = (...totals: number[]) =>
    totals.map((total, index) => ({
      month: `${index}`,
      total,
      counts: { Gold: total, Silver: 0, Bronze: 0 },
    }));
  expect(trendMonths(months(0, 4, 0, 2, 0, 0))).toHaveLength(4);
  expect(trendMonths(months(...Array<number>(15).fill(1)))[0]?.month).toBe('3');
  expect(trendMonths(months(0, 0))).toHaveLength(2);
  expect(cumulated(months(1, 0, 2)).map(({ total, counts }) => [total, counts.Gold])).toEqual([
    [1, 1],
    [1, 1],
    [3, 3],
  ]);
});

test('a medal is known by its word, however it is written', () => {
  const timeline = [{ medal_type: ' GOLD ' }, { rank: 'fifth' }];
  expect(toAthleteTrophyDetail({ timeline }).timeline.map(({ medal }) => medal)).toEqual(['Gold', null]);
});
