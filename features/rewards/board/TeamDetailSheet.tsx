import { useTranslation } from '@/i18n/useTranslation';
import { DetailSheet, OverlaySection, QueryBoundary } from '@/shell/uiKit';

import { rankColor } from '../words';
import { Events } from './Events';
import { useTeamLeaderboardDetail } from './hooks';
import type { LeaderboardRow } from './records';
import { MedalCounts, Score } from './Score';

interface Props {
  /** The sheet is open while there is one. It shows at once what the board knows. */
  standing: LeaderboardRow | undefined;
  onClose: () => void;
}

/** Where a team's points come from. */
export function TeamDetailSheet({ standing, onClose }: Props) {
  const { t } = useTranslation();
  const detail = useTeamLeaderboardDetail(standing?.id ?? '');
  if (!standing) return <DetailSheet visible={false} onClose={onClose} title="" />;
  const { rank } = standing;
  const { data } = detail;
  const medals = data?.medals ?? standing.medals;
  const name = data?.name || standing.name;
  return (
    <DetailSheet
      visible
      onClose={onClose}
      icon="groups"
      eyebrow={t('rewards.subject.teams')}
      title={name}
      subtitle={data?.sport || standing.sport}
      status={{ label: t('rewards.rankNumber', { rank }), dotColor: rankColor(rank) }}
    >
      <Score
        name={name}
        imageUrl={data?.imageUrl ?? standing.imageUrl}
        points={data?.points ?? standing.points}
        rank={rank}
        medals={medals}
      />
      <MedalCounts medals={medals} />
      <OverlaySection icon="emoji_events" title={t('rewards.history')} count={data?.achievements.length} />
      <QueryBoundary
        compact
        query={detail}
        loadingLabel={t('common.loading')}
        errorTitle={t('rewards.teamError')}
      >
        <Events none={t('rewards.noHistory')} events={data?.achievements ?? []} />
      </QueryBoundary>
    </DetailSheet>
  );
}
