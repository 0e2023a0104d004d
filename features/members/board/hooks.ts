import { useSessionQuery, useWrite } from '@/data/shared/hooks';
import { useDeletion, useRecordWrite } from '@/data/shared/recordWrites';
import { withChanges } from '@/data/shared/rows';

import { addBoardDirector, deleteBoardDirector, getBoardDirectors, updateBoardDirector } from './calls';
import type { BoardDirector } from './records';

export const BOARD_QUERY_KEY = ['board-directors'];

export function useBoardDirectors() {
  return useSessionQuery({ queryKey: BOARD_QUERY_KEY, queryFn: getBoardDirectors });
}

export function useAddBoardDirector() {
  return useWrite(addBoardDirector);
}

export function useUpdateBoardDirector() {
  return useRecordWrite({
    write: updateBoardDirector,
    idOf: ({ id }) => id,
    lists: [BOARD_QUERY_KEY],
    toRow: (director: BoardDirector, { name, position, description, phone, email, achievements }) =>
      withChanges(director, {
        name,
        title: position,
        focus: description,
        phone,
        email,
        achievements: achievements && [...achievements],
      }),
  });
}

export function useDeleteBoardDirector() {
  return useDeletion(deleteBoardDirector, [BOARD_QUERY_KEY]);
}
