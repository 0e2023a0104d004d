import { useMutationOnce } from '@/core/server/once';

import { NOTIFICATIONS_QUERY_KEY } from '../inbox/hooks';
import { createAnnouncement } from './calls';

export const useCreateAnnouncement = () =>
  useMutationOnce({
    mutationFn: createAnnouncement,
    meta: { heard: 'common.done', refetches: [NOTIFICATIONS_QUERY_KEY] },
  });
