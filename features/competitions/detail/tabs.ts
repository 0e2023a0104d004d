import type { CompetitionCapabilities } from '../records/capabilities';

const TABS = [
  { key: 'overview', icon: 'info' },
  { key: 'roster', icon: 'groups', needs: 'canAssignPlayers' },
  { key: 'coaches', icon: 'sports', needs: 'canAssignCoaches' },
  { key: 'matches', icon: 'sports_score', needs: 'hasMatches' },
  { key: 'podium', icon: 'military_tech', needs: 'hasPodium' },
  { key: 'calendar', icon: 'calendar_month', needs: 'hasCalendar' },
  { key: 'gallery', icon: 'photo_library', needs: 'hasMediaGallery' },
] as const;

export type Tab = (typeof TABS)[number]['key'];

/** What the type of a competition has, as far as the user may see it. */
export const tabsOf = (may: CompetitionCapabilities, sees: { calendar: boolean; gallery: boolean }) =>
  TABS.filter(
    (tab) =>
      (!('needs' in tab) || may[tab.needs]) && (tab.key in sees ? sees[tab.key as keyof typeof sees] : true),
  );
