import { useTranslation } from '@/i18n/useTranslation';
import { Pill } from '@/shell/uiKit';
import { colors } from '@/theme';

interface Props {
  active: boolean;
  /** Of the dot, once the membership has ended. */
  ended: string;
}

/** Whether the membership runs, on the club's ground. */
export function StatusPill({ active, ended }: Props) {
  const { t } = useTranslation();
  return (
    <Pill
      label={t(active ? 'common.active' : 'common.inactive')}
      dotColor={active ? colors.green : ended}
      color={colors.onBrand}
      background={colors.brandFillStrong}
    />
  );
}
