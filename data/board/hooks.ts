import { useMutation } from '@tanstack/react-query';

import { useRefresh, useSessionQuery } from '@/data/shared/hooks';

import {
  addBoardDirector,
  deleteBoardDirector,
  getBoardDirectorFormValues,
  getBoardDirectors,
  updateBoardDirector,
} from './calls';

export const BOARD_QUERY_KEY = ['board-directors'];
const directorFormKey = (id: string) => ['board-director-form-values', id];

export function useBoardDirectors() {
  return useSessionQuery({ queryKey: BOARD_QUERY_KEY, queryFn: getBoardDirectors });
}

export function useBoardDirectorFormValues(id: string | null | undefined) {
  return useSessionQuery({
    queryKey: directorFormKey(id ?? ''),
    queryFn: () => getBoardDirectorFormValues(id ?? ''),
    enabled: Boolean(id),
  });
}

export function useAddBoardDirector() {
  const refresh = useRefresh();
  return useMutation({ mutationFn: addBoardDirector, onSettled: () => refresh(BOARD_QUERY_KEY) });
}

export function useUpdateBoardDirector() {
  const refresh = useRefresh();
  return useMutation({
    mutationFn: updateBoardDirector,
    onSettled: (_done, _failure, { id }) => refresh(BOARD_QUERY_KEY, directorFormKey(id)),
  });
}

export function useDeleteBoardDirector() {
  const refresh = useRefresh();
  return useMutation({ mutationFn: deleteBoardDirector, onSettled: () => refresh(BOARD_QUERY_KEY) });
}
