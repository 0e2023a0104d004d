import { memo } from 'react';
import { View } from 'react-native';

import type { MedicationPlayerRow } from '@/data/medication/records';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, PersonIdentity, ProgressBar, RowCard, Text, TonePill } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { statusChip } from './statusChip';

interface Props {
  player: MedicationPlayerRow;
  /** Absent for whoever may not see the record. */
  onOpen?: (player: MedicationPlayerRow) => void;
}

export const PlayerRow = memo(function PlayerRow({ player, onOpen }: Props) {
  const { t } = useTranslation();
  const { name, noId, sports, imageUrl, medicationsTotal, todaysTaken, todaysTotal, status } = player;
  const chip = statusChip(player, t);
  const count = t('medical.medication.medsCount', { count: medicationsTotal });
  const open = onOpen && !noId ? () => onOpen(player) : undefined;
  return (
    <RowCard onPress={open} accessibilityHint={t('medical.medication.a11y.openPlayer', { name })}>
      <View style={styles.line}>
        <PersonIdentity
          name={name || '—'}
          avatarUrl={imageUrl}
          meta={[inOneLine(sports), count].filter(Boolean).join(' — ')}
        />
        {chip && (
          <View>
            <TonePill {...chip} />
          </View>
        )}
        {open && <Icon name="chevron_right" size={22} color={colors.mutedAlt} />}
      </View>
      <View style={styles.line}>
        <ProgressBar
          pct={todaysTotal > 0 ? (todaysTaken / todaysTotal) * 100 : 0}
          color={status === 'overdue' ? colors.red : colors.green}
          style={styles.bar}
        />
        <Text size="caption" weight="bold" color={colors.muted}>
          {t('medical.medication.takenOf', { taken: todaysTaken, total: todaysTotal })}
        </Text>
      </View>
    </RowCard>
  );
});

const styles = themedStyleSheet(() => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  bar: { flex: 1 },
}));
