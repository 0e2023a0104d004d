import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { FigureLine } from '@/shell/uiKit';

import { useContractsCount } from './hooks';

/** The club's contracts in figures. While they are coming, the length of the list stands in for the total. */
export function ContractFigures({ listed }: { listed: number | undefined }) {
  const { t } = useTranslation();
  const { data: counts, isLoading } = useContractsCount();
  const expiring = counts?.expiring ? t('contracts.expiring', { count: counts.expiring }) : '';
  return (
    <FigureLine
      figures={[
        { label: t('common.total'), value: counts?.total ?? listed, loading: isLoading && !listed },
        {
          label: inOneLine([t('contracts.status.active'), expiring]),
          value: counts?.active,
          loading: isLoading,
        },
        { label: t('contracts.status.expired'), value: counts?.expired, loading: isLoading },
      ]}
    />
  );
}
