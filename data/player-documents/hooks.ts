import { useMutation } from '@tanstack/react-query';

import { useRefresh, useSessionQuery } from '@/data/shared/hooks';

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

export function useUploadPlayerDocument() {
  const refresh = useRefresh();
  return useMutation({
    mutationFn: uploadPlayerDocument,
    onSuccess: (_done, { playerId }) => {
      void refresh(playerDocumentsKey(playerId));
    },
  });
}

export function useDeletePlayerDocument() {
  const refresh = useRefresh();
  return useMutation({
    mutationFn: ({ documentId }: { playerId: string; documentId: string }) =>
      deletePlayerDocument(documentId),
    onSuccess: (_done, { playerId }) => {
      void refresh(playerDocumentsKey(playerId));
    },
  });
}
