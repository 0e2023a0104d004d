import { Fragment, useState } from 'react';
import type { ReactNode } from 'react';

import type { RowId } from '@/data/shared/rows';
import { leave } from '@/shell/leaving';

const NEW = 'new';

/** Where the editor stands. Lists that share one have a single editor between them. */
export const useEditorPlace = () => useState<{ list: string; id: string }>();
export type EditorPlace = ReturnType<typeof useEditorPlace>;

/** Which row of a list is being edited: one of them or a new one. An editor goes with its row. */
export function useEditing(rows: readonly RowId[], list = '', shared?: EditorPlace) {
  const own = useEditorPlace();
  const [place, choose] = shared ?? own;
  const chosen = place?.list === list ? place.id : undefined;
  const isThere = chosen === NEW || rows.some(({ id, noId }) => !noId && id === chosen);
  const at = isThere ? chosen : undefined;
  // What was typed in the editor doesn't go without a question.
  const open = (id: string) => (place ? leave(() => choose({ list, id })) : choose({ list, id }));
  return {
    at,
    add: () => open(NEW),
    edit: ({ id }: RowId) => open(id),
    end: () => choose(undefined),
  };
}

interface Props<Row> {
  rows: readonly Row[];
  /** From `useEditing`. */
  at: string | undefined;
  /** Takes the place of the row that is edited; without one it makes a new row, below the others. */
  editor: (row?: Row) => ReactNode;
  children: (row: Row) => ReactNode;
}

export const EditableRows = <Row extends RowId>({ rows, at, editor, children }: Props<Row>) => (
  <>
    {rows.map((row, place) => (
      <Fragment key={row.noId ? `#${place}` : row.id}>
        {!row.noId && row.id === at ? editor(row) : children(row)}
      </Fragment>
    ))}
    {at === NEW && <Fragment key={NEW}>{editor()}</Fragment>}
  </>
);
