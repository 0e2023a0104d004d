import { useTranslation } from '@/i18n/useTranslation';
import { ModuleHero } from '@/shell/uiKit';

import { TopFigures } from './TopFigures';

/** The club's injuries as a whole, and player by player. */
export function OverviewTab() {
  const { t } = useTranslation();
  return (
    <>
      <ModuleHero
        icon="personal_injury"
        eyebrow={t('medical.eyebrow')}
        title={t('medical.injuryHub.title')}
      />
      <TopFigures />
    </>
  );
}
