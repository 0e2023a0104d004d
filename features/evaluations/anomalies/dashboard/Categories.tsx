import { useTranslation } from '@/i18n/useTranslation';
import { Card, NoteLine, TonePill } from '@/shell/uiKit';

import { RULE_CATEGORIES } from '../values';
import type { RuleCategory } from '../values';
import { CATEGORY_ICONS } from '../words';
import { CountLine } from './CountLine';

interface Props {
  counts: Record<RuleCategory, number> | undefined;
  /** All alerts: what the shares are of. */
  total: number;
}

export function Categories({ counts, total }: Props) {
  const { t } = useTranslation();
  const named = RULE_CATEGORIES.map((category) => ({ category, count: counts?.[category] ?? 0 }));
  const found = named.filter(({ count }) => count > 0);
  if (found.length === 0) {
    return <NoteLine icon="category">{t('coachEvaluations.anomalies.dashboard.noCategories')}</NoteLine>;
  }
  return (
    <Card padding={0}>
      {found.map(({ category, count }, index) => (
        <CountLine
          key={category}
          ruled={index > 0}
          icon={CATEGORY_ICONS[category]}
          name={t(`coachEvaluations.category.${category}`)}
          detail={`${Math.round((count / total) * 100)}%`}
        >
          <TonePill tone="neutral" label={String(count)} />
        </CountLine>
      ))}
    </Card>
  );
}
