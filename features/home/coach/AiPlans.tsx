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
        {[plans.development, plans.nutrition].map(({ label, playersCount }, index) => (
          <FigureTile
            key={index}
            icon={label === 'Nutrition' ? 'restaurant' : 'psychology'}
            background={colors.tintPurple}
            color={colors.purple}
            figure={playersCount}
            label={t.code('dashboard.athleteHome', label)}
            detail={t('dashboard.coachHome.aiPlansPlayers')}
          />
        ))}
      </FigureTiles>
    </PressableCard>
  );
}
