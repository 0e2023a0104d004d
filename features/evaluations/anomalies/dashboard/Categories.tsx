import { useTranslation } from '@/i18n/useTranslation';
import { Icon, Line, Lines, NoteLine, Text } from '@/shell/uiKit';
import { colors } from '@/theme';

import { RULE_CATEGORIES } from '../values';
import type { RuleCategory } from '../values';
import { CATEGORY_ICONS } from '../words';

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
    <Lines>
      {found.map(({ category, count }) => (
        <Line key={category} end={count}>
          <Icon name={CATEGORY_ICONS[category]} size={18} color={colors.brandInk} />
          <Text weight="semibold" numberOfLines={1} style={{ flex: 1 }}>
            {t(`coachEvaluations.category.${category}`)}
          </Text>
          <Text size="small" color={colors.muted}>
            {`${Math.round((count / total) * 100)}%`}
          </Text>
        </Line>
      ))}
    </Lines>
  );
}
