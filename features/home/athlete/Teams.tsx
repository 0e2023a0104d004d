import { useTranslation } from '@/i18n/useTranslation';
import { IconChip } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors } from '@/theme';

import { LandingList } from '../landing/LandingList';
import { LandingRow } from '../landing/LandingRow';
import type { LandingTeam } from './records';

export function Teams({ teams }: { teams: LandingTeam[] }) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  return (
    <LandingList
      icon="groups"
      title={t('dashboard.athleteHome.teams')}
      onPress={wayTo('/sports')}
      rows={teams}
    >
      {(team) => (
        <LandingRow
          key={team.id}
          start={<IconChip name="groups" background={colors.tintNavy} color={colors.brandInk} />}
          title={team.name}
          detail={team.sport}
          onPress={wayTo('/team-detail', team)}
          a11yLabel={t('dashboard.a11y.openTeam', { name: team.name })}
        />
      )}
    </LandingList>
  );
}
