import { View } from 'react-native';

import { useIsAwarding } from '@/data/certificates/hooks';
import type { useCertificates } from '@/data/certificates/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { PrimaryAction, SectionHead, StatTile } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

import { ExportButton } from '../ExportButton';

interface Props {
  query: ReturnType<typeof useCertificates>;
  onExport: () => Promise<void>;
  /** Absent for those who may not. */
  onAward?: () => void;
}

/** How many there are, and what can be done about them as a whole. */
export function Head({ query: { data, isLoading }, onExport, onAward }: Props) {
  const { t } = useTranslation();
  const [page] = data?.pages ?? [];
  const isAwarding = useIsAwarding();
  return (
    <>
      <SectionHead title={t('rewards.certificates.title')} subtitle={t('rewards.certificates.subtitle')} />
      <View style={styles.actions}>
        <ExportButton
          name="certificates"
          style={styles.action}
          label={t('rewards.certificates.exportReport')}
          wordless={t('common.tryAgain')}
          onExport={onExport}
        />
        {onAward && (
          <PrimaryAction
            style={styles.action}
            icon="add"
            label={t('rewards.certificates.create')}
            busy={isAwarding}
            onPress={onAward}
          />
        )}
      </View>
      <View style={styles.figures}>
        <StatTile
          icon="workspace_premium"
          label={t('rewards.certificates.total')}
          value={page && (page.total ?? 0)}
          sub={page?.rate ? t('rewards.certificates.rate', { value: page.rate }) : undefined}
          loading={isLoading}
        />
        <StatTile
          icon="groups"
          label={t('rewards.certificates.players')}
          value={page?.playersWithCerts}
          sub={t('rewards.certificates.awardedAthletes')}
          loading={isLoading}
        />
      </View>
    </>
  );
}

const styles = themedStyleSheet(() => ({
  // On a narrow phone each has a line.
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  action: { flexGrow: 1 },
  figures: { flexDirection: 'row', gap: 10 },
}));
