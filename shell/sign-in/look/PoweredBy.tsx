import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Text } from '@/ui/base/Text';

import { authTheme } from './authTheme';

export function PoweredBy() {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <Text family="body" weight="semibold" size="micro" color={authTheme.footerMuted} tracking={0.42}>
        {t('auth.poweredBy')}
      </Text>
      <Text weight="semibold" color={authTheme.labelStrong} tracking={-0.42}>
        Harrowglint
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'center', gap: 6 },
});
