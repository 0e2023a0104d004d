/*
 * Offers the document calls as hooks, with each player's list cached under a key of its own.
 */
import { useSessionQuery, useWrite } from '@/data/shared/hooks';
import { useDeletion } from '@/data/shared/recordWrites';

import { deletePlayerDocument, getPlayerDocuments, uploadPlayerDocument } from './calls';

export const playerDocumentsKey = (playerId: string) => ['player-documents', playerId];

/** Empty text while no player is chosen. */
export function usePlayerDocuments(playerId: string) {
  return useSessionQuery({
    queryKey: playerDocumentsKey(playerId),
    queryFn: () => getPlayerDocuments(playerId),
    enabled: playerId !== '',
  });
}

export const useUploadPlayerDocument = () => useWrite(uploadPlayerDocument);

/**
 * The call needs only the document's id; the player is asked for because the key of the list that
 * the deletion affects is built from it.
 */
export const useDeletePlayerDocument = (playerId: string) =>
  useDeletion(deletePlayerDocument, [playerDocumentsKey(playerId)]);
