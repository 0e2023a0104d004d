import { useMutationOnce } from '@/core/server/once';
import { translator } from '@/i18n/translator';

import { createAnnouncement } from './calls';

export const useCreateAnnouncement = () =>
  useMutationOnce({
    mutationFn: createAnnouncement,
    meta: { doneLabel: translator.t('announcements.sent') },
  });
