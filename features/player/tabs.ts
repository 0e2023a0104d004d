import type { ComponentType } from 'react';

import type { TextKey } from '@/i18n/translator';
import type { useParams } from '@/shell/params';
import type { IconName } from '@/shell/uiKit';

import { AchievementsTab } from './achievements/AchievementsTab';
import { AttendanceTab } from './attendance/AttendanceTab';
import { CalendarTab } from './calendar/CalendarTab';
import { CertificatesTab } from './certificates/CertificatesTab';
import { DevelopmentTab } from './development/DevelopmentTab';
import { DocumentsTab } from './documents/DocumentsTab';
import { HealthTab } from './health/HealthTab';
import { InjuriesTab } from './injuries/InjuriesTab';
import { KpisTab } from './kpis/KpisTab';
import { LocationTab } from './location/LocationTab';
import { LoginTab } from './login/LoginTab';
import { MedicationsTab } from './medications/MedicationsTab';
import { NutritionTab } from './nutrition/NutritionTab';
import { PerformanceTab } from './performance/PerformanceTab';
import { ProfileTab } from './profile/ProfileTab';
import { SponsorsTab } from './sponsors/SponsorsTab';
import { SupportingTab } from './supporting/SupportingTab';

/** As the screen's address names them. */
type PlayerTab = Exclude<ReturnType<typeof useParams<'/player-detail'>>['tab'], ''>;

interface Line {
  icon: IconName;
  label: TextKey;
  Tab: ComponentType<{ playerId: string }>;
}

export const TABS: Record<PlayerTab, Line> = {
  profile: { icon: 'person', label: 'athletes.tabs.profile', Tab: ProfileTab },
  performance: { icon: 'trending_up', label: 'athletes.tabs.performance', Tab: PerformanceTab },
  kpis: { icon: 'speed', label: 'athletes.tabs.kpis', Tab: KpisTab },
  attendance: { icon: 'event_available', label: 'athletes.tabs.attendance', Tab: AttendanceTab },
  nutrition: { icon: 'restaurant', label: 'athletes.tabs.nutrition', Tab: NutritionTab },
  development: { icon: 'insights', label: 'athletes.tabs.development', Tab: DevelopmentTab },
  documents: { icon: 'description', label: 'athletes.tabs.documents', Tab: DocumentsTab },
  sponsors: { icon: 'business_center', label: 'athletes.tabs.sponsors', Tab: SponsorsTab },
  health: { icon: 'health_and_safety', label: 'athletes.tabs.health', Tab: HealthTab },
  injuries: { icon: 'healing', label: 'athletes.tabs.injuries', Tab: InjuriesTab },
  medications: { icon: 'medication', label: 'athletes.tabs.medications', Tab: MedicationsTab },
  location: { icon: 'location_on', label: 'athletes.tabs.location', Tab: LocationTab },
  supporting: { icon: 'groups', label: 'athletes.tabs.supporting', Tab: SupportingTab },
  login: { icon: 'history', label: 'athletes.tabs.login', Tab: LoginTab },
  certificates: { icon: 'workspace_premium', label: 'athletes.tabs.certificates', Tab: CertificatesTab },
  achievements: { icon: 'emoji_events', label: 'athletes.tabs.achievements', Tab: AchievementsTab },
  calendar: { icon: 'calendar_today', label: 'athletes.tabs.calendar', Tab: CalendarTab },
};

export const TAB_KEYS = Object.keys(TABS) as PlayerTab[];
