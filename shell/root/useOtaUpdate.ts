import { useEffect, useRef } from 'react';

import { useTranslation } from '@/i18n/useTranslation';
import { reloadApp, usePendingUpdate } from '@/platform/updates';
import { leaveApp } from '@/shell/leaving';
import { Alert } from '@/ui/alerts/queue';

/** Should it fail, the app goes on as it was. */
const restart = () => void reloadApp().catch(() => {});

/** Offers a downloaded update, once for each time that it is mounted. */
export default function useOtaUpdate(paused = false): void {
  const { t } = useTranslation();
  const due = usePendingUpdate() && !paused;
  const offered = useRef(false);
  useEffect(() => {
    if (!due || offered.current) return;
    offered.current = true;
    Alert.alert(t('updates.readyTitle'), t('updates.readyBody'), [
      { text: t('updates.later'), style: 'cancel' },
      { text: t('updates.restart'), onPress: () => leaveApp(restart) },
    ]);
  }, [due, t]);
}
