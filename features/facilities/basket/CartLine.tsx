import { View } from 'react-native';

import { formatSpan } from '@/core/dates/timeValues';
import { localised } from '@/i18n/localised';
import { useTranslation } from '@/i18n/useTranslation';
import { IconButton, IconChip, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { useFacilityAvailability } from '../hooks';
import { CountdownRing } from '../look/CountdownRing';
import type { CartItem } from '../records/basket';
import { useHoldCountdown } from '../useHoldCountdown';
import { modeIcon, money, unitAndDay } from '../words';
import { timerText, URGENT } from './payment';

interface Props {
  item: CartItem;
  readAt: number;
  /** How long it was held from the start, when that is known. */
  holdSeconds: number | undefined;
  removing: boolean;
  onRemove: () => void;
}

export function CartLine({ item, readAt, holdSeconds, removing, onRemove }: Props) {
  const { t } = useTranslation();
  const left = useHoldCountdown(readAt, (elapsed) => Math.max(0, item.secondsLeft - elapsed));
  const name = localised(item.serviceName, item.serviceNameAr);
  // Of a trip the basket may know no more than which one it is.
  const trips = useFacilityAvailability(item.serviceId, {}, item.departureId !== '' && !item.onDate);
  const trip = trips.data?.departures.find(({ id }) => id === item.departureId);
  const expired = left === 0;
  const urgent = left <= URGENT;
  return (
    <View style={[styles.line, expired && styles.expired]}>
      <CountdownRing
        fraction={holdSeconds ? left / holdSeconds : 1}
        urgent={urgent}
        size={42}
        track={colors.borderStrong}
      >
        <IconChip
          name={modeIcon[item.mode]}
          size={32}
          rounded={16}
          background={colors.surface}
          color={colors.brandInk}
        />
      </CountdownRing>
      <View style={styles.words}>
        <Text weight="extrabold" numberOfLines={1}>
          {name}
        </Text>
        <Text size="small" color={colors.muted}>
          {unitAndDay({ ...item, onDate: item.onDate || (trip?.startsOn ?? '') })}
        </Text>
        {item.fromHour ? (
          <Text size="small" weight="extrabold">
            {formatSpan(item.fromHour, item.toHour)}
          </Text>
        ) : null}
        <Text
          size="caption"
          weight={urgent ? 'extrabold' : 'medium'}
          color={urgent ? colors.red : colors.muted}
          accessibilityLiveRegion={urgent && !expired ? 'polite' : 'none'}
        >
          {expired ? t('facilities.cart.expired') : t('facilities.cart.heldFor', { time: timerText(left) })}
        </Text>
      </View>
      <View style={styles.end}>
        <IconButton
          icon="close"
          label={t('facilities.cart.removeA11y', { name })}
          onPress={onRemove}
          disabled={removing}
          size={28}
          iconSize={16}
          background={colors.surface}
        />
        <Text weight="extrabold" color={item.isCovered ? colors.greenDeep : colors.ink}>
          {item.isCovered ? t('facilities.cart.coveredByCourse') : money(item.totalPrice, t)}
        </Text>
      </View>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: radius.lg,
    backgroundColor: palette.canvasAlt,
  },
  expired: { backgroundColor: palette.tintRed },
  words: { flex: 1, gap: 1 },
  end: { alignItems: 'flex-end', gap: 8 },
}));
