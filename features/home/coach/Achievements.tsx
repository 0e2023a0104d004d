import { MEDAL_KEYS } from '@/core/words/medals';
import { useTranslation } from '@/i18n/useTranslation';
import { PressableCard } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors } from '@/theme';

import { FigureTile, FigureTiles } from '../landing/FigureTile';
import type { CoachLanding } from './records';

export function Achievements({ medals }: { medals: CoachLanding['achievements'] }) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  return (
    <PressableCard
      icon="emoji_events"
      title={t('dashboard.coachHome.achievements')}
      onPress={wayTo('/rewards')}
    >
      <FigureTiles>
        {MEDAL_KEYS.map((medal) => (
          <FigureTile
            key={medal}
            icon="military_tech"
            background={colors[medal]}
            color={colors.onBrand}
            figure={medals[medal]}
            label={t(`dashboard.coachHome.medal.${medal}`)}
          />
        ))}
      </FigureTiles>
    </PressableCard>
  );
}
