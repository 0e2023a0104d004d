import { useCanAccessFeature } from '@/core/access/hooks';
import type { CompetitionRef } from '@/data/competitions/types';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture, PressableCard, TabStrip, useFound } from '@/shell/uiKit';
import { radius, themedStyleSheet } from '@/theme';

import { useCompetitionCoaches, useCompetitionRoster, useCompetitionSessions } from '../hooks';
import type { Competition } from '../records/competition';
import { CompetitionHero } from './CompetitionHero';
import type { OpenDialog } from './dialog';
import { CompetitionGallery } from './gallery/CompetitionGallery';
import type { Tab } from './tabs';
import { tabsOf } from './tabs';
import { CalendarTab } from './tabs/CalendarTab';
import { CoachesTab } from './tabs/CoachesTab';
import { MatchesTab } from './tabs/MatchesTab';
import { OverviewTab } from './tabs/OverviewTab';
import { PodiumTab } from './tabs/PodiumTab';
import { RosterTab } from './tabs/RosterTab';

interface Props {
  competition: Competition;
  at: CompetitionRef;
  shown: Tab;
  onShow: (tab: Tab) => void;
  open: OpenDialog;
}

export function CompetitionBody({ competition, at, shown, onShow, open }: Props) {
  const { t } = useTranslation();
  const { capabilities: may, imageUrl } = competition;
  const { found, miss, again } = useFound(imageUrl ? [imageUrl] : []);
  const [cover] = found;
  const seesCalendar = useCanAccessFeature('competitions.calendar');
  const tabs = tabsOf(may, { calendar: seesCalendar, gallery: useCanAccessFeature('competitions.media') });
  // What the tabs show is on its way before they are tapped.
  useCompetitionRoster(at, may.canAssignPlayers);
  useCompetitionCoaches(at, may.canAssignCoaches);
  useCompetitionSessions(at, may.hasCalendar && seesCalendar);

  // A changed type may have lost the tab that was open.
  const tab = tabs.find(({ key }) => key === shown)?.key ?? 'overview';
  return (
    <>
      <CompetitionHero competition={competition} at={at} tabs={tabs.map(({ key }) => key)} onShow={onShow} />
      {again}
      {cover && (
        <Picture source={cover} contentFit="cover" onError={() => miss(cover)} style={styles.cover} />
      )}
      <TabStrip
        tabs={tabs.map(({ key, icon }) => ({ key, icon, label: t(`competitions.tab.${key}`) }))}
        shown={tab}
        onChoose={onShow}
      />
      {tab === 'overview' && <OverviewTab competition={competition} at={at} onEdit={() => open('edit')} />}
      {tab === 'roster' && (
        <RosterTab at={at} count={competition.playersCount} onAdd={() => open('players')} />
      )}
      {tab === 'coaches' && (
        <CoachesTab at={at} count={competition.coachesCount} onEdit={() => open('coaches')} />
      )}
      {tab === 'matches' && <MatchesTab competition={competition} />}
      {tab === 'podium' && <PodiumTab at={at} onEdit={() => open('podium')} />}
      {tab === 'calendar' && <CalendarTab at={at} />}
      {tab === 'gallery' && (
        <PressableCard icon="photo_library" title={t('competitions.tab.gallery')}>
          <CompetitionGallery at={at} />
        </PressableCard>
      )}
    </>
  );
}

const styles = themedStyleSheet((palette) => ({
  cover: {
    height: 120,
    borderWidth: 1,
    borderColor: palette.borderSoft,
    borderRadius: radius.xxl,
    backgroundColor: palette.tintNeutral,
  },
}));
