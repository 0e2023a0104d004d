/*
 * Lists, adds and deletes the documents of a player, all at one address that tells them apart by
 * HTTP method. The calls that write return nothing, so the list must be read again to show the
 * change.
 */
import { apiClient } from '@/core/server/api';
import { uploadToBlob } from '@/core/server/files';
import type { PickedFile } from '@/core/server/files';
import { pickArray, unwrap } from '@/core/server/readers';
import { queryString } from '@/data/shared/queryString';
import { idSent } from '@/data/shared/rows';

import { toDocument } from './records';
import type { PlayerDocument } from './records';

const DOCUMENTS = '/core/player/documents/';

export async function getPlayerDocuments(playerId: string): Promise<PlayerDocument[]> {
  const answer = await apiClient(DOCUMENTS + queryString({ player_id: playerId }));
  return pickArray(unwrap(answer), ['documents', 'results', 'data']).map(toDocument);
}

export interface NewPlayerDocument {
  playerId: string;
  file: PickedFile;
  /** The file's name stands in for an empty one. */
  title: string;
  type?: string;
}

export async function uploadPlayerDocument({
  playerId,
  file,
  title,
  type = '',
}: NewPlayerDocument): Promise<void> {
  // The file has to be stored first, since the record holds just its address. If that fails, the
  // error leaves this function before any record is added.
  const stored = await uploadToBlob(file);
  // A type of blanks becomes undefined, which JSON.stringify leaves out.
  const document = {
    document_url: stored.url,
    title: title || stored.name,
    type: type.trim() || undefined,
  };
  const body = JSON.stringify({ player_id: idSent(playerId), documents: [document] });
  await apiClient(DOCUMENTS, { method: 'POST', addsRecord: true, body });
}

export async function deletePlayerDocument(documentId: string): Promise<void> {
  const body = JSON.stringify({ document_id: idSent(documentId) });
  await apiClient(DOCUMENTS, { method: 'DELETE', body });
}
