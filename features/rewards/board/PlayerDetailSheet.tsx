import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { DetailSheet, OverlaySection, QueryBoundary } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';

import { rankColor } from '../words';
import { Events } from './Events';
import { usePlayerLeaderboardDetail } from './hooks';
import type { LeaderboardRow } from './records';
import { Chips, Score } from './Score';

interface Props {
  /** The sheet is open while there is one. It shows at once what the board knows. */
  standing: LeaderboardRow | undefined;
  onClose: () => void;
}

/** Where a player's points come from. */
export function PlayerDetailSheet({ standing, onClose }: Props) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  const detail = usePlayerLeaderboardDetail(standing?.id ?? '');
  if (!standing) return <DetailSheet visible={false} onClose={onClose} title="" />;
  const { rank, medals } = standing;
  const { data } = detail;
  const { teams = [], sports = [], participations = [], achievements = [] } = data ?? {};
  const name = data?.name || standing.name;
  const toProfile = wayTo('/player-detail', standing);
  return (
    <DetailSheet
      visible
      onClose={onClose}
      icon="person"
      eyebrow={t('rewards.subject.players')}
      title={name}
      subtitle={inOneLine(sports) || standing.sport}
      status={{ label: t('rewards.rankNumber', { rank }), dotColor: rankColor(rank) }}
      actions={toProfile && [{ label: t('rewards.viewProfile'), icon: 'person', onPress: toProfile }]}
    >
      <Score
        name={name}
        imageUrl={data?.imageUrl ?? standing.imageUrl}
        points={data?.points ?? standing.points}
        rank={rank}
        medals={medals}
      />
      <Chips label={t('rewards.column.teams')} names={teams} />
      <Chips label={t('rewards.column.sports')} names={sports} />
      <OverlaySection icon="event" title={t('rewards.journey')} count={data && participations.length} />
      <QueryBoundary
        compact
        query={detail}
        loadingLabel={t('common.loading')}
        errorTitle={t('rewards.playerError')}
      >
        <Events none={t('rewards.noJourney')} events={participations} />
        <OverlaySection icon="emoji_events" title={t('rewards.history')} count={achievements.length} />
        <Events none={t('rewards.noHistory')} events={achievements} />
      </QueryBoundary>
    </DetailSheet>
  );
}
