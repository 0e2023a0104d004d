import { useSessionQuery, useWrite } from '@/data/shared/hooks';
import { EXAMS_KEY } from '@/features/medical/shared/examKeys';

import { getExamChecklist, uploadExam } from './calls';

export function useExamChecklist(playerId: string) {
  return useSessionQuery({
    queryKey: [...EXAMS_KEY, 'checklist', playerId],
    queryFn: () => getExamChecklist(playerId),
    enabled: playerId !== '',
  });
}

export const useUploadExam = () => useWrite(uploadExam, () => [EXAMS_KEY]);
