import { StyleSheet, View } from 'react-native';

import type { CompetitionRef } from '@/data/competitions/types';
import { inOneLine } from '@/i18n/inOneLine';
import type { TextKey } from '@/i18n/translator';
import { useTranslation } from '@/i18n/useTranslation';
import { DashboardHero, GlassStatus } from '@/shell/uiKit';

import { useCompetitionPodium } from '../hooks';
import { competitionDates } from '../parts/dates';
import { statusLook, typeLook } from '../parts/looks';
import type { Competition } from '../records/competition';
import type { Tab } from './tabs';

interface Props {
  competition: Competition;
  at: CompetitionRef;
  /** Those that the user sees. */
  tabs: readonly Tab[];
  onShow: (tab: Tab) => void;
}

/** What it is, how it stands, and its figures with the way to them. */
export function CompetitionHero({ competition, at, tabs, onShow }: Props) {
  const { t } = useTranslation();
  const { type, status, name, sport, capabilities: may } = competition;
  const podium = useCompetitionPodium(at, may.hasPodium);
  const medals = podium.data?.podium.length ?? '—';
  const figures: [has: boolean, label: TextKey, value: number | string, tab?: Tab][] = [
    [may.canAssignPlayers, 'competitions.count.players', competition.playersCount, 'roster'],
    [may.canAssignCoaches, 'competitions.count.coaches', competition.coachesCount, 'coaches'],
    [may.hasCalendar, 'competitions.count.sessions', competition.sessionsCount, 'calendar'],
    [may.hasMatches, 'competitions.count.matches', competition.matchesCount, 'matches'],
    [may.hasPodium, 'competitions.count.medals', medals, 'podium'],
    [true, 'competitions.count.reservations', competition.reservationsCount],
  ];
  return (
    <DashboardHero
      eyebrow={t(`competitions.type.${type}`)}
      icon={typeLook(type).icon}
      headerRight={
        <View style={styles.status}>
          <GlassStatus
            status={{ label: t(`competitions.status.${status}`), dotColor: statusLook(status).dot }}
          />
        </View>
      }
      title={name}
      subtitle={inOneLine([sport?.name ?? '', competitionDates(competition)])}
      counts={figures
        .filter(([has]) => has)
        .slice(0, 3)
        .map(([, label, value, tab]) => ({
          key: label,
          value,
          label: t(label),
          onPress: tab && tabs.includes(tab) ? () => onShow(tab) : undefined,
        }))}
    />
  );
}

// The pill keeps a distance from a title above it, and here there is none.
const styles = StyleSheet.create({ status: { marginTop: -6 } });
