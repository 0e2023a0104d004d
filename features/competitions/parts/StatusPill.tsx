import type { CompetitionStatus } from '@/data/competitions/types';
import { useTranslation } from '@/i18n/useTranslation';
import { Pill } from '@/shell/uiKit';

import { statusLook } from './looks';

export function StatusPill({ status }: { status: CompetitionStatus }) {
  const { t } = useTranslation();
  const { ink, ground } = statusLook(status);
  return (
    <Pill
      label={t(`competitions.status.${status}`).toUpperCase()}
      color={ink}
      background={ground}
      numberOfLines={1}
    />
  );
}
