import { useSessionQuery } from '@/data/shared/hooks';

import { getCoaches } from './calls';

export function useCoaches() {
  return useSessionQuery({ queryKey: ['coaches'], queryFn: getCoaches });
}
