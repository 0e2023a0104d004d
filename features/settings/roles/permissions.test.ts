import type { FeatureNode } from '@/data/roles/featureTree';

import { branchIdsContaining, filterFeatureTree, foundIds, selectionOf, toggleAll } from './permissions';

const node = (id: number, name: string, ...children: FeatureNode[]) => ({
  id,
  name,
  description: '',
  children,
});
const teams = node(1, 'Teams', node(2, 'Add team'), node(3, 'Roster', node(4, 'Assign players')));
const tree = [teams, node(5, 'News')];

test('a search cuts the branches down to what it finds, and takes what is named so whole', () => {
  expect(filterFeatureTree(tree, ' PLAYERS ')).toEqual([
    node(1, 'Teams', node(3, 'Roster', node(4, 'Assign players'))),
  ]);
  expect(filterFeatureTree(tree, 'team')).toEqual([teams]);
  expect(filterFeatureTree(tree, ' ')).toBe(tree);
});

test('all that a search finds is without the way to it', () => {
  expect(foundIds(tree, ' PLAYERS ')).toEqual([4]);
  expect(foundIds(tree, 'team')).toEqual([1, 2, 3, 4]);
  expect(foundIds(tree, '')).toEqual([1, 2, 3, 4, 5]);
});

test('a branch is partial until it is selected itself; a press takes all of it, the next drops all', () => {
  const children = new Set([2, 3, 4]);
  expect(selectionOf(teams, children)).toEqual({ checked: 'mixed', count: 3, total: 3 });
  const all = toggleAll(children, [1, 2, 3, 4]);
  expect(selectionOf(teams, new Set(all)).checked).toBe(true);
  expect(toggleAll(new Set([...all, 5]), [1, 2, 3, 4])).toEqual([5]);
  expect(branchIdsContaining(tree, new Set([4]))).toEqual([4, 3, 1]);
});
