import { useMutationOnce } from '@/core/once';

import { createAnnouncement } from './calls';

export const useCreateAnnouncement = () =>
  useMutationOnce({ mutationFn: createAnnouncement, meta: { heard: 'saved' } });
