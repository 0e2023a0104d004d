import { useMutation } from '@tanstack/react-query';

import { translator } from '@/i18n/translator';
import { Alert } from '@/ui/alerts/queue';
import { failureMessage } from '@/ui/state/apiErrorText';

import { createAnnouncement } from './calls';

export function useCreateAnnouncement() {
  return useMutation({
    mutationFn: createAnnouncement,
    // Here and not in the form, which may have been closed meanwhile.
    onError: (failure) => {
      const { t } = translator;
      Alert.alert(t('announcements.postError'), failureMessage(failure, t));
    },
  });
}
