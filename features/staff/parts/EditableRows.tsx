import { createContext, Fragment, useRef, useState } from 'react';
import type { ReactNode, RefObject } from 'react';

import type { Question } from '@/core/questions';
import type { RowId } from '@/data/shared/rows';

const NEW = 'new';

/** Where an editor leaves its question, for whatever takes its place. Others on the page keep what was typed in them. */
export const EditorQuestion = createContext<RefObject<Question | undefined> | undefined>(undefined);

/** Where the editor stands. Lists that share one have a single editor between them. */
export function useEditorPlace() {
  const [place, choose] = useState<{ list: string; id: string }>();
  const question = useRef<Question>(undefined);
  return { place, choose, question };
}
export type EditorPlace = ReturnType<typeof useEditorPlace>;

/** Which row of a list is being edited: one of them or a new one. An editor goes with its row. */
export function useEditing(rows: readonly RowId[], list = '', shared?: EditorPlace) {
  const own = useEditorPlace();
  const { place, choose, question } = shared ?? own;
  const chosen = place?.list === list ? place.id : undefined;
  const isThere = chosen === NEW || rows.some(({ id, noId }) => !noId && id === chosen);
  const at = isThere ? chosen : undefined;
  const open = (id: string) => {
    const go = () => choose({ list, id });
    if (question.current) question.current(go);
    else go();
  };
  return {
    at,
    question,
    add: () => open(NEW),
    edit: ({ id }: RowId) => open(id),
    end: () => choose(undefined),
  };
}

interface Props<Row> {
  rows: readonly Row[];
  editing: Pick<ReturnType<typeof useEditing>, 'at' | 'question'>;
  /** Takes the place of the row that is edited; without one it makes a new row, below the others. */
  editor: (row?: Row) => ReactNode;
  children: (row: Row) => ReactNode;
}

export const EditableRows = <Row extends RowId>({
  rows,
  editing: { at, question },
  editor,
  children,
}: Props<Row>) => (
  <EditorQuestion value={question}>
    {rows.map((row, place) => (
      <Fragment key={row.noId ? `#${place}` : row.id}>
        {!row.noId && row.id === at ? editor(row) : children(row)}
      </Fragment>
    ))}
    {at === NEW && <Fragment key={NEW}>{editor()}</Fragment>}
  </EditorQuestion>
);
