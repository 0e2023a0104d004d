import { Pressable } from 'react-native';

import type { Court } from '@/data/courts/records';
import type { Translate } from '@/i18n/translator';
import { useTranslation } from '@/i18n/useTranslation';
import { chosenState, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import type { CourtHour } from '../occupancy/courtHours';
import { isShared } from '../occupancy/freeGaps';
import { CapacityDots } from '../parts/CapacityDots';
import { clockText, hourText } from '../parts/words';

interface Props {
  court: Court;
  hour: CourtHour;
  capacity: number;
  picked: boolean;
  onPress: () => void;
}

/** An hour of a court, as full as it is. */
export function HourSlot({ court, hour, capacity, picked, onPress }: Props) {
  const { t } = useTranslation();
  const { startMin, taken, left } = hour;
  const full = left <= 0;
  const state = stateOf(hour, picked);
  const look = lookOf(state);
  const time = clockText(startMin);
  const open = isShared(capacity) ? t('reservations.left', { count: left }) : t('reservations.open');
  return (
    <Pressable
      onPress={onPress}
      disabled={full}
      accessibilityRole="button"
      accessibilityLabel={spoken({ court: court.name, time, left, capacity }, t)}
      aria-disabled={full}
      {...chosenState(state === 'picked')}
      style={({ pressed }) => [styles.slot, styles[state], pressed && styles.pressed]}
    >
      <Text size="small" weight="extrabold" color={look.time}>
        {hourText(startMin)}
      </Text>
      <Text size="micro" weight="bold" color={look.accent}>
        {full ? t('planner.legendFull') : open}
      </Text>
      <CapacityDots capacity={capacity} taken={taken} freeColor={look.accent} takenColor={look.taken} />
    </Pressable>
  );
}

function spoken(slot: { court: string; time: string; left: number; capacity: number }, t: Translate): string {
  if (slot.left <= 0) return t('planner.slotFullyBooked', slot);
  return t(isShared(slot.capacity) ? 'planner.slotReserveLeft' : 'planner.slotReserve', slot);
}

function stateOf({ taken, left }: CourtHour, picked: boolean) {
  if (picked && left > 0) return 'picked';
  if (left <= 0) return 'full';
  return taken > 0 ? 'partial' : 'free';
}

function lookOf(state: ReturnType<typeof stateOf>) {
  switch (state) {
    case 'full':
      return { time: colors.muted, accent: colors.mutedAlt, taken: colors.borderStrong };
    case 'picked':
      return { time: colors.onBrand, accent: colors.gold, taken: colors.shimmer };
    case 'partial':
      return { time: colors.ink, accent: colors.accentInk, taken: colors.borderStrong };
    default:
      return { time: colors.ink, accent: colors.greenDeep, taken: colors.borderStrong };
  }
}

const styles = themedStyleSheet((palette) => ({
  slot: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    minWidth: 74,
    minHeight: 56,
    paddingVertical: 8,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: radius.lg,
  },
  full: { borderColor: palette.border, backgroundColor: palette.tintNeutral },
  picked: { borderColor: palette.navy, backgroundColor: palette.navy },
  partial: { borderColor: palette.gold, backgroundColor: palette.tintGold },
  free: { borderColor: palette.tintGreen, backgroundColor: palette.surface },
  pressed: { opacity: 0.7 },
}));
