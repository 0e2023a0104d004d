import { READ_ANEW, useSessionQuery, useWrite } from '@/data/shared/hooks';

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
    ...READ_ANEW,
  });
}

export function useAddBoardDirector() {
  return useWrite(addBoardDirector, () => [BOARD_QUERY_KEY]);
}

export function useUpdateBoardDirector() {
  return useWrite(updateBoardDirector, ({ id }) => [BOARD_QUERY_KEY, directorFormKey(id)]);
}

export function useDeleteBoardDirector() {
  return useWrite(deleteBoardDirector, () => [BOARD_QUERY_KEY]);
}
