import type { ComponentType } from 'react';

import type { TextKey } from '@/i18n/translator';
import type { useParams } from '@/shell/params';
import type { IconName } from '@/ui/base/Icon';

import { AttendanceTab } from './attendance/AttendanceTab';
import { DocumentsTab } from './documents/DocumentsTab';
import { InjuriesTab } from './injuries/InjuriesTab';
import { LocationTab } from './location/LocationTab';
import { LoginTab } from './login/LoginTab';
import { ProfileTab } from './profile/ProfileTab';
import { SponsorsTab } from './sponsors/SponsorsTab';
import { SupportingTab } from './supporting/SupportingTab';

/** As the screen's address names them. */
export type PlayerTab = Exclude<ReturnType<typeof useParams<'/player-detail'>>['tab'], ''>;

interface Line {
  icon: IconName;
  label: TextKey;
  Tab: ComponentType<{ playerId: string }>;
}

export const TABS: Record<PlayerTab, Line> = {
  profile: { icon: 'person', label: 'athletes.tabs.profile', Tab: ProfileTab },
  attendance: { icon: 'event_available', label: 'athletes.tabs.attendance', Tab: AttendanceTab },
  documents: { icon: 'description', label: 'athletes.tabs.documents', Tab: DocumentsTab },
  sponsors: { icon: 'business_center', label: 'athletes.tabs.sponsors', Tab: SponsorsTab },
  injuries: { icon: 'healing', label: 'athletes.tabs.injuries', Tab: InjuriesTab },
  location: { icon: 'location_on', label: 'athletes.tabs.location', Tab: LocationTab },
  supporting: { icon: 'groups', label: 'athletes.tabs.supporting', Tab: SupportingTab },
  login: { icon: 'history', label: 'athletes.tabs.login', Tab: LoginTab },
};

export const TAB_KEYS = Object.keys(TABS) as PlayerTab[];
