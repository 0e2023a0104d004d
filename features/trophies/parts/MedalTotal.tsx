import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Text } from '@/shell/uiKit';
import { colors } from '@/theme';

/** All medals together, over their unit. */
export function MedalTotal({ total }: { total: number }) {
  const { t } = useTranslation();
  return (
    <View style={styles.total}>
      <Text size="figure" weight="extrabold">
        {total}
      </Text>
      <Text size="micro" weight="bold" color={colors.muted}>
        {t('trophyTrail.overview.medalsUnit')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ total: { alignItems: 'center' } });
