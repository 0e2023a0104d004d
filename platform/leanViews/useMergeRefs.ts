import type { Ref, RefCallback } from 'react';

type Given = Exclude<Ref<unknown>, null>;

const fill = (ref: Given, view: unknown) => {
  if (typeof ref === 'function') ref(view);
  else ref.current = view;
};

const merged = new WeakMap<Given, WeakMap<Given, RefCallback<unknown>>>();

/** Always the same for the same two: React would otherwise empty and fill them at every drawing. */
function merge(one: Given, other: Given): Given {
  const known = merged.get(one) ?? new WeakMap<Given, RefCallback<unknown>>();
  merged.set(one, known);
  const both =
    known.get(other) ??
    ((view) => {
      fill(one, view);
      fill(other, view);
    });
  known.set(other, both);
  return both;
}

/** Most views have but one, which needs nothing around it. */
export default function useMergeRefs(...refs: (Ref<unknown> | undefined)[]): Ref<unknown> {
  'use no memo';
  const given = refs.filter((ref) => ref !== null && ref !== undefined);
  return given.length === 0 ? null : given.reduce(merge);
}
