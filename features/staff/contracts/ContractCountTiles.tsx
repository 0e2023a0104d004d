import { useTranslation } from '@/i18n/useTranslation';
import { CountTile, CountTiles } from '@/shell/uiKit';

import { useContractsCount } from './hooks';

/** The club's contracts in figures. While they are coming, the length of the list stands in for the total. */
export function ContractCountTiles({ listed }: { listed: number | undefined }) {
  const { t } = useTranslation();
  const { data: counts, isLoading } = useContractsCount();
  const { expiring = 0 } = counts ?? {};
  return (
    <CountTiles>
      <CountTile
        icon="description"
        label={t('contracts.totalUpper')}
        value={counts?.total ?? listed ?? '—'}
        detail={t('contracts.allContracts')}
        loading={isLoading && !listed}
      />
      <CountTile
        icon="check_circle"
        tone="positive"
        label={t('contracts.activeUpper')}
        value={counts?.active ?? '—'}
        detail={expiring > 0 ? `⚠ ${t('contracts.expiring', { count: expiring })}` : t('contracts.inEffect')}
        loading={isLoading}
      />
      <CountTile
        icon="cancel"
        tone="negative"
        label={t('contracts.expiredUpper')}
        value={counts?.expired ?? '—'}
        detail={t('contracts.pastEndDate')}
        loading={isLoading}
      />
    </CountTiles>
  );
}
