import type { ComponentType } from 'react';

import type { TextKey } from '@/i18n/translator';
import type { useParams } from '@/shell/params';
import type { IconName } from '@/ui/base/Icon';

import { ProfileTab } from './profile/ProfileTab';
import { SponsorsTab } from './sponsors/SponsorsTab';

/** As the screen's address names them. */
export type PlayerTab = Exclude<ReturnType<typeof useParams<'/player-detail'>>['tab'], ''>;

interface Line {
  icon: IconName;
  label: TextKey;
  Tab: ComponentType<{ playerId: string }>;
}

export const TABS: Record<PlayerTab, Line> = {
  profile: { icon: 'person', label: 'athletes.tabs.profile', Tab: ProfileTab },
  sponsors: { icon: 'business_center', label: 'athletes.tabs.sponsors', Tab: SponsorsTab },
};

export const TAB_KEYS = Object.keys(TABS) as PlayerTab[];
