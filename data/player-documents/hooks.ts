import { useMutationOnce } from '@/core/once';
import { useRefresh, useSessionQuery } from '@/data/shared/hooks';
import { useUnderway } from '@/data/shared/quickWrites';

import { deletePlayerDocument, getPlayerDocuments, uploadPlayerDocument } from './calls';

export const playerDocumentsKey = (playerId: string) => ['player-documents', playerId];

const DELETING = ['delete-player-document'];

interface Deletion {
  playerId: string;
  documentId: string;
}

/** Empty text while no player is chosen. A document that is being deleted is gone, unless the server refuses. */
export function usePlayerDocuments(playerId: string) {
  const deletions = useUnderway<Deletion>(DELETING);
  return useSessionQuery({
    queryKey: playerDocumentsKey(playerId),
    queryFn: () => getPlayerDocuments(playerId),
    select: (documents) =>
      documents.filter(({ id, noId }) => noId || !deletions.some(({ documentId }) => documentId === id)),
    enabled: playerId !== '',
  });
}

export function useUploadPlayerDocument() {
  const refresh = useRefresh();
  return useMutationOnce({
    mutationFn: uploadPlayerDocument,
    onSuccess: (_done, { playerId }) => {
      void refresh(playerDocumentsKey(playerId));
    },
  });
}

export function useDeletePlayerDocument() {
  const refresh = useRefresh();
  return useMutationOnce({
    mutationKey: DELETING,
    mutationFn: ({ documentId }: Deletion) => deletePlayerDocument(documentId),
    onSuccess: (_done, { playerId }) => refresh(playerDocumentsKey(playerId)),
  });
}
