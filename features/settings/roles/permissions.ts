import { comparable } from '@/core/words/searchText';
import { flattenFeatureIds } from '@/data/roles/featureTree';
import type { FeatureNode } from '@/data/roles/featureTree';

type Tree = readonly FeatureNode[];

/** What is named so, whole, and the way down to it. */
export function filterFeatureTree(tree: Tree, query: string): Tree {
  const wanted = comparable(query).trim();
  if (wanted === '') return tree;
  return tree.flatMap((node) => {
    if (comparable(node.name).includes(wanted)) return node;
    const children = [...filterFeatureTree(node.children, query)];
    return children.length > 0 ? { ...node, children } : [];
  });
}

/** The branches to open so that everything selected is in view. */
export function branchIdsContaining(tree: Tree, selected: ReadonlySet<number>): number[] {
  return tree.flatMap(({ id, children }) => {
    const below = branchIdsContaining(children, selected);
    return below.length > 0 || selected.has(id) ? [...below, id] : [];
  });
}

/** Drops a node with all below it if the whole of it is selected, and else takes all of it. */
export function toggleNode(selected: ReadonlySet<number>, node: FeatureNode): number[] {
  const ids = flattenFeatureIds([node]);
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
