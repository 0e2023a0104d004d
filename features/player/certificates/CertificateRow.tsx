import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import {
  certificateCategoryIcon,
  certificateCategoryTone,
  Icon,
  MetaLine,
  RowCard,
  Text,
  toneColors,
  TonePill,
} from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { TileHead } from '../parts/TileHead';
import type { PlayerCertificate } from './hooks';

interface Props {
  certificate: PlayerCertificate;
  onOpen: (id: string) => void;
}

export function CertificateRow({ certificate, onOpen }: Props) {
  const { t } = useTranslation();
  const { id, noId, category, description, date } = certificate;
  const title = certificate.type || t('athletes.certificates.fallback');
  const tone = certificateCategoryTone(category);
  return (
    <RowCard
      onPress={noId ? undefined : () => onOpen(id)}
      accessibilityHint={t('athletes.certificates.viewA11y', { name: title })}
    >
      <TileHead icon="military_tech" {...toneColors(tone)} title={title}>
        {!noId && <Icon name="chevron_right" size={20} color={colors.mutedAlt} />}
      </TileHead>
      {description !== '' && (
        <Text size="small" color={colors.muted} numberOfLines={2}>
          {description}
        </Text>
      )}
      <View style={styles.facts}>
        {category !== '' && (
          <TonePill tone={tone} icon={certificateCategoryIcon(category)} label={category} />
        )}
        {date !== '' && <MetaLine icon="calendar_today" text={longDate(date)} />}
      </View>
    </RowCard>
  );
}

const styles = themedStyleSheet(() => ({
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 6 },
}));
