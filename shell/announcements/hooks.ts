import { useMutation } from '@tanstack/react-query';

import { translator } from '@/i18n/translator';
import { Alert } from '@/ui/alerts/queue';

import { createAnnouncement } from './calls';

export function useCreateAnnouncement() {
  return useMutation({
    mutationFn: createAnnouncement,
    // Here and not in the form, which may have been closed meanwhile.
    onError: ({ message }) => Alert.alert(translator.t('announcements.postError'), message),
  });
}
