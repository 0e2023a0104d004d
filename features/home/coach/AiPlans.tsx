import { useTranslation } from '@/i18n/useTranslation';
import { PressableCard } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors } from '@/theme';

import { FigureTile, FigureTiles } from '../landing/FigureTile';
import type { CoachLanding } from './records';

export function AiPlans({ plans }: { plans: CoachLanding['aiPlans'] }) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  return (
    <PressableCard
      icon="psychology"
      iconBg={colors.tintPurple}
      iconColor={colors.purple}
      title={t('dashboard.coachHome.aiPlans')}
      onPress={wayTo('/aiplans')}
    >
      <FigureTiles>
        {(['development', 'nutrition'] as const).map((kind) => (
          <FigureTile
            key={kind}
            icon={kind === 'nutrition' ? 'restaurant' : 'psychology'}
            background={colors.tintPurple}
            color={colors.purple}
            figure={plans[kind].playersCount}
            label={t.code('dashboard.athleteHome', plans[kind].label)}
            detail={t('dashboard.coachHome.aiPlansPlayers')}
          />
        ))}
      </FigureTiles>
    </PressableCard>
  );
}
