import { Pressable, View } from 'react-native';

import { formatSpan12 } from '@/core/dates/timeValues';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { hint, Icon, Stripe, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { isBlocking } from '../records';
import type { Reservation } from '../records';
import { reservationTone } from './looks';
import { typeName } from './words';

interface Props {
  reservation: Reservation;
  onPress: (reservation: Reservation) => void;
}

/** Who comes when, and what for. */
export function ReservationRow({ reservation, onPress }: Props) {
  const { t } = useTranslation();
  const { user, coach, team, type, reason, startTime, endTime } = reservation;
  const { accent, tint } = reservationTone(reservation);
  const who = user || coach || team || t('planner.reserved');
  const cancelled = !isBlocking(reservation);
  const facts = [typeName(type, t), team === who ? '' : team, reason];
  return (
    <Pressable
      onPress={() => onPress(reservation)}
      accessibilityRole="button"
      {...hint(t('common.viewDetails'))}
      style={({ pressed }) => [
        styles.row,
        { backgroundColor: tint },
        cancelled && styles.cancelled,
        pressed && styles.pressed,
      ]}
    >
      <Stripe color={accent} />
      <View style={styles.words}>
        <Text weight="extrabold" numberOfLines={1} style={cancelled && styles.struck}>
          {who}
        </Text>
        <Text size="small" weight="bold" color={accent} numberOfLines={1}>
          {formatSpan12(startTime, endTime)}
        </Text>
        <Text size="caption" color={colors.inkSoft} numberOfLines={2}>
          {inOneLine(facts)}
        </Text>
      </View>
      <Icon name="chevron_right" size={18} color={colors.mutedAlt} />
    </Pressable>
  );
}

const styles = themedStyleSheet(() => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 9,
    paddingHorizontal: 14,
    borderRadius: radius.md,
  },
  cancelled: { opacity: 0.6 },
  struck: { textDecorationLine: 'line-through' },
  words: { flex: 1, gap: 2 },
  pressed: { opacity: 0.7 },
}));
