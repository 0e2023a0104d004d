import { pickFileName, pickString } from '@/core/server/readers';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

/** A file that the club keeps of a player. */
export interface PlayerDocument extends RowId {
  title: string;
  type: string;
  url: string;
  /** When it was added, as the server says it. */
  created: string;
}

export function toDocument(row: unknown, position: number): PlayerDocument {
  const type = pickString(row, ['document_type', 'type']);
  return {
    ...rowId(row, ['id', 'document_id', 'pk'], position),
    title: pickFileName(row, ['title', 'name']) || type,
    type,
    url: pickString(row, ['document_url', 'document', 'url']),
    created: pickString(row, ['created_at']),
  };
}
