import { useMutationOnce } from '@/core/server/once';

import { createAnnouncement } from './calls';

export const useCreateAnnouncement = () =>
  useMutationOnce({ mutationFn: createAnnouncement, meta: { heard: 'common.done' } });
