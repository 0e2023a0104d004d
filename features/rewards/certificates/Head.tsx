import { View } from 'react-native';

import type { useCertificates } from '@/data/certificates/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { FeatureGate, PrimaryAction, StatTile, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { ExportButton } from '../ExportButton';

interface Props {
  query: ReturnType<typeof useCertificates>;
  onExport: () => Promise<void>;
  onAward: () => void;
}

/** How many there are, and what can be done about them as a whole. */
export function Head({ query: { data, isLoading }, onExport, onAward }: Props) {
  const { t } = useTranslation();
  const [page] = data?.pages ?? [];
  const { total = 0, players = 0, rate = 0 } = page ?? {};
  return (
    <>
      <View style={styles.words}>
        <Text accessibilityRole="header" size="heading" weight="extrabold">
          {t('rewards.certificates.title')}
        </Text>
        <Text size="small" color={colors.muted}>
          {t('rewards.certificates.subtitle')}
        </Text>
      </View>
      <View style={styles.row}>
        <ExportButton shares label={t('rewards.certificates.exportReport')} onExport={onExport} />
        <FeatureGate feature="rewards.addCertificate">
          <PrimaryAction shares icon="add" label={t('rewards.certificates.create')} onPress={onAward} />
        </FeatureGate>
      </View>
      <View style={styles.row}>
        <StatTile
          icon="workspace_premium"
          label={t('rewards.certificates.total')}
          value={page && total}
          sub={rate > 0 ? t('rewards.certificates.rate', { value: rate }) : undefined}
          loading={isLoading}
        />
        <StatTile
          icon="groups"
          label={t('rewards.certificates.players')}
          value={page && players}
          sub={t('rewards.certificates.awardedAthletes')}
          loading={isLoading}
        />
      </View>
    </>
  );
}

const styles = themedStyleSheet(() => ({
  words: { gap: 2 },
  row: { flexDirection: 'row', gap: 10 },
}));
