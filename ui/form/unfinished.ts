import { createContext, use, useEffect, useId, useReducer } from 'react';

type Names = ReadonlyMap<string, string>;

/** A field keeps its place among the others while it is on the form. */
function note(names: Names, [id, name]: [id: string, name?: string]): Names {
  const next = new Map(names);
  if (name === undefined) next.delete(id);
  else next.set(id, name);
  return next;
}

export type Report = (field: [id: string, name?: string]) => void;

/** Where the fields of a form tell that something is still to be entered or put right. */
export const FormReport = createContext<Report>(() => undefined);

/** The names of a form's unfinished fields, in their order, and what its fields report them to. */
export function useUnfinishedFields(): [names: string[], report: Report] {
  const [names, report] = useReducer(note, new Map());
  return [[...new Set(names.values())].filter(Boolean), report];
}

export function useReport(label: string, unfinished: boolean): void {
  const report = use(FormReport);
  const id = useId();
  const name = unfinished ? label : '';
  useEffect(() => report([id, name]), [report, id, name]);
  useEffect(() => () => report([id]), [report, id]);
}
