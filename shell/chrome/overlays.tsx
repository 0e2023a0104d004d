import type { ComponentType } from 'react';
import { lazy, useState } from 'react';

import { ahead } from '@/platform/scripts';

const PAUSE = 1500;

/**
 * A browser loads it apart from the first screen. `lazy` alone would keep back even what is there already, for a third
 * of a second, and give up for good when the connection fails once.
 */
function apart<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let loaded: ComponentType<Props> | undefined;
  const untilItWorks = async (ask = load): Promise<{ default: ComponentType<Props> }> => {
    try {
      return { default: (loaded = await ask()) };
    } catch {
      await new Promise((resolve) => setTimeout(resolve, PAUSE));
      return untilItWorks(ask);
    }
  };
  const Coming = lazy(() => untilItWorks());
  function Overlay(props: Props) {
    const [Drawn] = useState<ComponentType<Props>>(() => loaded ?? Coming);
    return <Drawn {...props} />;
  }
  return [Overlay, () => untilItWorks(() => ahead(load))] as const;
}

export const [ProfileSheet, loadProfile] = apart(
  async () => (await import('./profile/ProfileSheet')).ProfileSheet,
);
export const [NotificationsPanel, loadInbox] = apart(
  async () => (await import('@/shell/inbox/NotificationsPanel')).NotificationsPanel,
);
export const [CreateAnnouncementModal, loadComposer] = apart(
  async () => (await import('@/shell/announcements/CreateAnnouncementModal')).CreateAnnouncementModal,
);

/** So that they open at the first tap, also where the connection has gone meanwhile. */
export const loadOverlays = () => Promise.all([loadProfile(), loadInbox(), loadComposer()]);
