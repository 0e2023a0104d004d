import { useTranslation } from '@/i18n/useTranslation';
import { Avatar, Pill } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors } from '@/theme';

import { LandingList } from '../landing/LandingList';
import { ScoreBadge } from '../landing/ScoreBadge';
import type { TeamPerformance } from './records';
import { TeamRow } from './TeamRow';

export function TeamPerformances({ teams }: { teams: TeamPerformance[] }) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  return (
    <LandingList
      icon="insights"
      title={t('dashboard.supervisorHome.teamPerformance')}
      onPress={wayTo('/sports')}
      rows={teams}
    >
      {(team, index) => (
        <TeamRow
          key={`${team.teamId} ${index}`}
          team={team}
          start={<Avatar name={team.coachName ?? ''} uri={team.coachAvatarUrl} />}
          detail={team.coachName ?? ''}
          end={team.avgScore !== null && <ScoreBadge score={team.avgScore} />}
        >
          <Pill label={team.weaknesses || '—'} {...levelColors(team.weaknessLevel)} />
        </TeamRow>
      )}
    </LandingList>
  );
}

function levelColors(level: string): { color: string; background: string } {
  switch (level) {
    case 'moderate':
      return { color: colors.orange, background: colors.tintOrange };
    case 'high':
      return { color: colors.red, background: colors.tintRed };
    default:
      return { color: colors.green, background: colors.tintGreen };
  }
}
