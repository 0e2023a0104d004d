import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { hint, Icon, Stripe } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { isBlocking } from '../records';
import type { Reservation } from '../records';
import { reservationTone } from './looks';

interface Props {
  reservation: Reservation;
  onPress: (reservation: Reservation) => void;
  children: ReactNode;
}

/** A reservation among others, in the colours of what it is for. */
export function ReservationRow({ reservation, onPress, children }: Props) {
  const { t } = useTranslation();
  const { accent, tint } = reservationTone(reservation);
  return (
    <Pressable
      onPress={() => onPress(reservation)}
      accessibilityRole="button"
      {...hint(t('common.viewDetails'))}
      style={({ pressed }) => [
        styles.row,
        { backgroundColor: tint },
        !isBlocking(reservation) && styles.cancelled,
        pressed && styles.pressed,
      ]}
    >
      <Stripe color={accent} />
      <View style={styles.words}>{children}</View>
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
  words: { flex: 1, gap: 3 },
  pressed: { opacity: 0.7 },
}));
