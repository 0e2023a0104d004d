/*
 * Checks the fallbacks of calendar rows: the second row has no id and gets '1', its position.
 */
import { toStatistics } from './statistics';

test('what a competition leaves out', () => {
  const rows = [{ id: 3, type: 'Camp', sport: 'Judo', from_hour: '09:00:00' }, { sport: { id: 1 } }];
  expect(toStatistics({ results: rows }).calendar).toMatchObject([
    { id: '3', type: 'Camp', sportName: 'Judo', fromHour: '09:00:00' },
    { id: '1', name: '—', sportName: '' },
  ]);
});
