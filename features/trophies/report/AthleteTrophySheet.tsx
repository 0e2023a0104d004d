import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import {
  Avatar,
  BrandLoader,
  DetailGrid,
  DetailSheet,
  OverlaySection,
  OverlayNote,
  QueryBoundary,
} from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { themedStyleSheet } from '@/theme';

import type { TrophyFilterValues } from '../filters/values';
import { useAthleteTrophyDetail } from '../hooks';
import { rankPalette } from '../medals';
import { winnerInitials } from '../parts/initials';
import { MedalBadge } from '../parts/MedalBadge';
import { MedalTally } from '../parts/MedalTally';
import { MedalTotal } from '../parts/MedalTotal';
import type { TopAthlete } from './records';
import { TimelineRow } from './TimelineRow';

interface Props {
  /** The sheet is open while there is one. It shows at once what the list knows. */
  athlete: TopAthlete | undefined;
  filters: TrophyFilterValues;
  onClose: () => void;
}

/** What an athlete has won, as the report is narrowed. */
export function AthleteTrophySheet({ athlete, filters, onClose }: Props) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  const detail = useAthleteTrophyDetail(athlete && !athlete.noId ? athlete.id : '', filters);
  if (!athlete) return <DetailSheet visible={false} onClose={onClose} title="" />;

  const { rank, iconUrl, primarySport, lastMedalDate } = athlete;
  const { name, code, summary, timeline } = detail.data ?? { ...athlete, timeline: [] };
  const toPlayer = wayTo('/player-detail', athlete);
  return (
    <DetailSheet
      visible
      onClose={onClose}
      icon="workspace_premium"
      eyebrow={t('trophyTrail.athletes.eyebrow')}
      title={name || athlete.name || '—'}
      subtitle={primarySport}
      status={{ label: t('trophyTrail.athletes.rank', { rank }), dotColor: rankPalette(rank).background }}
      actions={
        toPlayer && [
          { label: t('trophyTrail.detail.viewAthlete'), icon: 'person', tone: 'navy', onPress: toPlayer },
        ]
      }
    >
      <View style={styles.identity}>
        <Avatar initials={winnerInitials(athlete.name)} uri={iconUrl} size={48} />
        <MedalTotal total={summary.total} />
        <View style={styles.badge}>
          <MedalBadge medal="Gold" size={38} />
        </View>
      </View>
      <MedalTally compact counts={summary.counts} />
      <View style={styles.facts}>
        <DetailGrid
          items={[
            { label: t('trophyTrail.athletes.sportsCount'), value: summary.sportsCount, icon: 'sports' },
            {
              label: t('trophyTrail.athletes.countriesCount'),
              value: summary.countriesCount,
              icon: 'public',
            },
            {
              label: t('trophyTrail.detail.memberIdLabel'),
              value: code || athlete.code || '—',
              icon: 'badge',
            },
            { label: t('trophyTrail.athletes.lastMedalLabel'), value: lastMedalDate || '—', icon: 'event' },
          ]}
        />
      </View>
      <OverlaySection
        icon="timeline"
        title={t('trophyTrail.athletes.timeline')}
        count={detail.data && timeline.length}
      />
      <View style={styles.timeline}>
        <QueryBoundary
          compact
          query={detail}
          loadingLabel={t('trophyTrail.athletes.loadingTimeline')}
          errorTitle={t('trophyTrail.athletes.timelineError')}
          skeleton={<BrandLoader label={t('trophyTrail.athletes.loadingTimeline')} />}
          empty={
            timeline.length === 0 && (
              <OverlayNote icon="info">{t('trophyTrail.athletes.noTimeline')}</OverlayNote>
            )
          }
        >
          {timeline.map((item, index) => (
            <TimelineRow key={index} item={item} last={index === timeline.length - 1} />
          ))}
        </QueryBoundary>
      </View>
    </DetailSheet>
  );
}

const styles = themedStyleSheet(() => ({
  identity: { flexDirection: 'row', alignItems: 'center', gap: 14, marginBottom: 14 },
  badge: { marginStart: 'auto' },
  facts: { marginTop: 10 },
  timeline: { paddingTop: 10 },
}));
