import { createContext, use, useEffect, useId, useMemo, useReducer } from 'react';

interface Fields {
  /** By id, in the order of the screen. */
  names: ReadonlyMap<string, string>;
  /** How many have joined. */
  joined: number;
}

interface Told {
  id: string;
  /** Empty for a field that is finished. */
  name?: string;
  does?: 'lineUp' | 'leave';
}

function note({ names, joined }: Fields, { id, name, does }: Told): Fields {
  const next = new Map(names);
  if (does) next.delete(id);
  if (does !== 'leave') next.set(id, name ?? names.get(id) ?? '');
  return { names: next, joined: names.has(id) ? joined : joined + 1 };
}

export interface Report {
  tell: (field: Told) => void;
  joined: number;
}

/** Where the fields of a form tell that something is still to be entered or put right. */
export const FormReport = createContext<Report>({ tell: () => undefined, joined: 0 });

/** The names of a form's unfinished fields, in their order, and what its fields report them to. */
export function useUnfinishedFields(): [names: string[], report: Report] {
  const [{ names, joined }, tell] = useReducer(note, { names: new Map(), joined: 0 });
  const report = useMemo(() => ({ tell, joined }), [joined]);
  return [[...new Set(names.values())].filter(Boolean), report];
}

export function useReport(label: string, unfinished: boolean): void {
  const { tell, joined } = use(FormReport);
  const id = useId();
  const name = unfinished ? label : '';
  useEffect(() => tell({ id, name }), [tell, id, name]);
  // One that comes later may stand before others. Effects run in the order of the screen, so all line up by theirs.
  useEffect(() => tell({ id, does: 'lineUp' }), [tell, id, joined]);
  useEffect(() => () => tell({ id, does: 'leave' }), [tell, id]);
}
