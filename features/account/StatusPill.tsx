import { useTranslation } from '@/i18n/useTranslation';
import { Pill } from '@/shell/uiKit';
import { colors } from '@/theme';

/** Whether the membership runs, on the club's ground. */
export function StatusPill({ active }: { active: boolean }) {
  const { t } = useTranslation();
  return (
    <Pill
      label={t(active ? 'common.active' : 'common.inactive')}
      dotColor={active ? colors.green : colors.orange}
      color={colors.onBrand}
      background={colors.brandFillStrong}
    />
  );
}
