import { formatTrend } from '@/features/evaluations/shared/words';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { MetaLine } from '@/shell/uiKit';
import { colors } from '@/theme';

/** How a coach does compared with the evaluation before. */
export function TrendChip({ value }: { value: number | null }) {
  const { t } = useTranslation();
  const text = inOneLine([formatTrend(value), t('coachEvaluations.coaches.trend')], ' ');
  if (!value) return <MetaLine icon="trending_flat" text={text} />;
  return value > 0 ? (
    <MetaLine icon="trending_up" text={text} color={colors.greenDeep} />
  ) : (
    <MetaLine icon="trending_down" text={text} color={colors.red} />
  );
}
