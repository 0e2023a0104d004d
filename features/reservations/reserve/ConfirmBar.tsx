import { View } from 'react-native';

import type { Court } from '@/data/courts/records';
import { useTranslation } from '@/i18n/useTranslation';
import { InSight, PrimaryAction, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import type { CourtHour } from '../occupancy/courtHours';
import { isShared } from '../occupancy/freeGaps';
import { clockText, momentText } from '../parts/words';

interface Props {
  court: Court;
  day: string;
  hour: CourtHour;
  capacity: number;
  onConfirm: () => void;
}

/** The chosen hour, and the way to have it. */
export function ConfirmBar({ court, day, hour: { startMin, left }, capacity, onConfirm }: Props) {
  const { t } = useTranslation();
  const time = clockText(startMin);
  return (
    <InSight style={styles.bar}>
      <View style={styles.words}>
        <Text size="micro" weight="extrabold" tracking={0.8} color={colors.accentInk}>
          {isShared(capacity)
            ? t('reservations.selectedLeft', { left, capacity })
            : t('reservations.selected')}
        </Text>
        <Text weight="extrabold">{momentText(day, startMin)}</Text>
      </View>
      <PrimaryAction
        icon="check"
        label={t('common.confirm')}
        accessibilityLabel={t('reservations.confirmSlot', { court: court.name, time })}
        onPress={onConfirm}
      />
    </InSight>
  );
}

const styles = themedStyleSheet((palette) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    paddingStart: 12,
    borderRadius: radius.lg,
    backgroundColor: palette.tintGold,
  },
  words: { flex: 1, gap: 2 },
}));
