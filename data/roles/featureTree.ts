import { asRecord, pickArray, pickString } from '@/core/server/readers';

/** Something that the system offers, with its parts. Roles are granted either. */
export interface FeatureNode {
  id: number;
  name: string;
  description: string;
  children: FeatureNode[];
}

/** What is switched off is left out, with everything below it. */
export function buildFeatureTree(nodes: unknown): FeatureNode[] {
  if (!Array.isArray(nodes)) return [];
  return nodes.flatMap((node: unknown) => {
    const record = asRecord(node);
    if (typeof record?.id !== 'number' || record.is_enabled === false) return [];
    return {
      id: record.id,
      name: pickString(record, ['feature_name'], '—'),
      description: pickString(record, ['description']),
      children: buildFeatureTree(record.children),
    };
  });
}

/** The ids at every depth, each before those of its parts. */
export function flattenFeatureIds(tree: readonly FeatureNode[]): number[] {
  return tree.flatMap(({ id, children }) => [id, ...flattenFeatureIds(children)]);
}

/** Those that the tree leaves out though they are on, at every depth: some clubs answer with all that there is. */
export function leftOutIds(nodes: unknown, shown: readonly unknown[]): (string | number)[] {
  return pickArray(nodes, []).flatMap((node) => {
    const { id, is_enabled: isOn, children } = asRecord(node) ?? { id: node };
    if (isOn === false) return [];
    const isLeftOut = (typeof id === 'string' || typeof id === 'number') && !shown.includes(id);
    return [...(isLeftOut ? [id] : []), ...leftOutIds(children, shown)];
  });
}

export function countFeatureNodes(tree: readonly FeatureNode[]): number {
  return flattenFeatureIds(tree).length;
}
