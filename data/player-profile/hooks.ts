import { useMutation } from '@tanstack/react-query';

import { playerDocumentsKey } from '@/data/player-documents/hooks';
import { ATHLETES_QUERY_KEY, playerFormKey, playerProfileKey, PLAYERS_QUERY_KEY } from '@/data/players/hooks';
import { READ_ANEW, useRefresh, useSessionQuery, useWrite } from '@/data/shared/hooks';

import { addPlayer, getPlayerFormValues, getPlayerProfile, updatePlayerProfile } from './calls';

export function usePlayerProfile(id: string) {
  return useSessionQuery({
    queryKey: playerProfileKey(id),
    queryFn: () => getPlayerProfile(id),
    enabled: id !== '',
  });
}

export function usePlayerFormValues(id: string) {
  return useSessionQuery({
    queryKey: playerFormKey(id),
    queryFn: () => getPlayerFormValues(id),
    enabled: id !== '',
    ...READ_ANEW,
  });
}

/** Gives the documents that the server refused; the player is added all the same. */
export function useAddPlayer() {
  return useWrite(addPlayer, () => [PLAYERS_QUERY_KEY]);
}

export function useUpdatePlayerProfile() {
  const refresh = useRefresh();
  return useMutation({
    mutationFn: updatePlayerProfile,
    onSuccess: (_done, { playerId }) => {
      void refresh(
        playerProfileKey(playerId),
        playerFormKey(playerId),
        playerDocumentsKey(playerId),
        ATHLETES_QUERY_KEY,
        PLAYERS_QUERY_KEY,
      );
    },
  });
}
