import { memo } from 'react';
import { View } from 'react-native';

import type { Certificate } from '@/data/certificates/records';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import {
  certificateCategoryIcon,
  certificateCategoryTone,
  IconButton,
  IconChip,
  Pill,
  RowCard,
  Text,
  toneColors,
} from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  certificate: Certificate;
  /** Absent for those who may not. */
  onOpen?: (id: string) => void;
  onDelete?: (certificate: Certificate) => void;
}

export const CertificateRow = memo(function CertificateRow({ certificate, onOpen, onDelete }: Props) {
  const { t } = useTranslation();
  const { id, noId, athlete, sport, type, category, dateAwarded, createdAt } = certificate;
  return (
    <RowCard
      onPress={onOpen && !noId ? () => onOpen(id) : undefined}
      accessibilityHint={t('rewards.certificates.view', { name: athlete })}
      aside={
        onDelete &&
        !noId && (
          <IconButton
            icon="delete"
            color={colors.red}
            label={t('rewards.certificates.delete', { name: athlete })}
            onPress={() => onDelete(certificate)}
          />
        )
      }
    >
      <View style={styles.row}>
        <IconChip
          name={certificateCategoryIcon(category)}
          size={34}
          {...toneColors(certificateCategoryTone(category))}
        />
        <View style={styles.words}>
          <View style={styles.head}>
            <Text weight="extrabold" style={styles.name}>
              {athlete}
            </Text>
            {sport !== '' && <Pill label={sport} color={colors.brandInk} background={colors.tintNavy} />}
          </View>
          <Text size="small" color={colors.inkSoft}>
            {inOneLine([type || '—', category || '—'])}
          </Text>
          <Text size="caption" color={colors.muted}>
            {inOneLine([
              t('rewards.certificates.awarded', { date: longDate(dateAwarded) || '—' }),
              t('rewards.certificates.created', { date: longDate(createdAt) || '—' }),
            ])}
          </Text>
        </View>
      </View>
    </RowCard>
  );
});

const styles = themedStyleSheet(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 11 },
  words: { flex: 1, gap: 3 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 7 },
  name: { flexShrink: 1 },
}));
