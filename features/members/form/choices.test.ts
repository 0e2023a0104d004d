import { afterTick, withStored } from '@/data/shared/options';

import { teamsLeft } from './choices';

const option = (id: string, name = `Name ${id}`) => ({ id, name });
const [a, b, c, gone] = [option('1'), option('2'), option('3'), option('9')] as const;

test('what a list has lost can be kept', () => {
  expect(withStored([a, b], [b, gone])).toEqual([a, b, gone]);
});

test('what is stored stays as it is where something else is ticked, by whatever name the list has it', () => {
  const stored = [b, option('1', '—')];
  expect(afterTick(stored, [a, b, c])).toEqual([...stored, c]);
  expect(afterTick(stored, [a, b])).toEqual(stored);
  expect(afterTick([{ ...gone, id: '1', noId: true }], [a])).toEqual([a]);
});

test.each([
  ['untouched, while the lists are still coming', [a], [], ['2', '9']],
  ['with another sport added', [a, b], [c], ['2', '9']],
  ['with its sport taken away', [b], [c], []],
  ['with one of its teams in the new sport', [b], [option('2')], ['2']],
])('teams %s', (_case, sports, offered, left) => {
  const stored = { sports: [a], teams: [b, gone] };
  expect(teamsLeft([b, gone], offered, stored, sports).map(({ id }) => id)).toEqual(left);
});
