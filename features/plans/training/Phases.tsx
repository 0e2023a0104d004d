import { useTranslation } from '@/i18n/useTranslation';
import { DetailGrid, OverlaySection } from '@/shell/uiKit';

import type { PhaseBlock } from './records/plans';
import { formatMinutes } from './words';

interface Props {
  warmup: PhaseBlock | null;
  /** Minutes; null leaves the line out. */
  main: number | null;
  cooldown: PhaseBlock | null;
}

/** How a written session is built. */
export function Phases({ warmup, main, cooldown }: Props) {
  const { t } = useTranslation();
  const fact = (icon: 'directions_run' | 'spa', label: string, phase: PhaseBlock | null) =>
    phase && {
      icon,
      label,
      value: [formatMinutes(phase.duration, t), phase.description].filter(Boolean).join(' — '),
    };
  const facts = [
    fact('directions_run', t('trainingPlanner.plan.warmup'), warmup),
    main !== null && {
      icon: 'sports' as const,
      label: t('trainingPlanner.plan.main'),
      value: formatMinutes(main, t),
    },
    fact('spa', t('trainingPlanner.plan.cooldown'), cooldown),
  ];
  return (
    <>
      <OverlaySection icon="self_improvement" title={t('trainingPlanner.plan.warmupCooldown')} />
      <DetailGrid items={facts.filter((one) => !!one)} />
    </>
  );
}
