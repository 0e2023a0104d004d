import { useSessionQuery, useWrite } from '@/data/shared/hooks';
import { EXAMS_KEY } from '@/features/medical/shared/examKeys';

import { getPlayerExamChecklist, uploadPlayerExamination } from './calls';

export function usePlayerExamChecklist(playerId: string) {
  return useSessionQuery({
    queryKey: [...EXAMS_KEY, 'checklist', playerId],
    queryFn: () => getPlayerExamChecklist(playerId),
    enabled: playerId !== '',
  });
}

export const useUploadPlayerExamination = () => useWrite(uploadPlayerExamination);
