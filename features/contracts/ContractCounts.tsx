import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { StatTile, useIsNarrow } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { useContractsCount } from './hooks';

/** The club's contracts in figures. While they are coming, the length of the list stands in for the total. */
export function ContractCounts({ listed }: { listed: number | undefined }) {
  const { t } = useTranslation();
  const { data: counts, isLoading } = useContractsCount();
  const { expiring = 0 } = counts ?? {};
  const isNarrow = useIsNarrow();
  // On a narrow phone the words need the room.
  const look = (icon: IconName) => ({ icon: isNarrow ? undefined : icon, style: styles.tile });
  return (
    <View style={styles.row}>
      <StatTile
        {...look('description')}
        label={t('contracts.totalUpper')}
        value={counts?.total ?? listed}
        sub={t('contracts.allContracts')}
        loading={isLoading && !listed}
      />
      <StatTile
        {...look('check_circle')}
        label={t('contracts.activeUpper')}
        value={counts?.active}
        valueColor={colors.greenDeep}
        sub={expiring > 0 ? `⚠ ${t('contracts.expiring', { count: expiring })}` : t('contracts.inEffect')}
        loading={isLoading}
      />
      <StatTile
        {...look('cancel')}
        label={t('contracts.expiredUpper')}
        value={counts?.expired}
        valueColor={colors.red}
        sub={t('contracts.pastEndDate')}
        loading={isLoading}
      />
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  row: { flexDirection: 'row', gap: 8 },
  tile: { padding: 11 },
}));
