import { comparable } from '@/core/words/searchText';
import { flattenFeatureIds } from '@/data/roles/featureTree';
import type { FeatureNode } from '@/data/roles/featureTree';

type Tree = readonly FeatureNode[];

const isNamed = ({ name }: FeatureNode, query: string) => comparable(name).includes(comparable(query).trim());

/** What is named so, whole, and the way down to it. */
export function filterFeatureTree(tree: Tree, query: string): Tree {
  if (query.trim() === '') return tree;
  return tree.flatMap((node) => {
    if (isNamed(node, query)) return node;
    const children = [...filterFeatureTree(node.children, query)];
    return children.length > 0 ? { ...node, children } : [];
  });
}

/** What is named so, with all below it; the way there isn't asked for. */
export const foundIds = (tree: Tree, query: string): number[] =>
  tree.flatMap((node) => (isNamed(node, query) ? flattenFeatureIds([node]) : foundIds(node.children, query)));

/** The branches to open so that everything selected is in view. */
export function branchIdsContaining(tree: Tree, selected: ReadonlySet<number>): number[] {
  return tree.flatMap(({ id, children }) => {
    const below = branchIdsContaining(children, selected);
    return below.length > 0 || selected.has(id) ? [...below, id] : [];
  });
}

/** Drops these if all of them are selected, and else takes them all. */
export function toggleAll(selected: ReadonlySet<number>, ids: readonly number[]): number[] {
  const all = ids.every((id) => selected.has(id));
  return all ? [...selected].filter((id) => !ids.includes(id)) : [...new Set([...selected, ...ids])];
}

/** How a node stands, and how much below it is selected. */
export function selectionOf({ id, children }: FeatureNode, selected: ReadonlySet<number>) {
  const below = flattenFeatureIds(children);
  const count = below.filter((one) => selected.has(one)).length;
  const checked: boolean | 'mixed' = selected.has(id) || (count > 0 && 'mixed');
  return { checked, count, total: below.length };
}
