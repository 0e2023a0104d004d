import { Pressable, View } from 'react-native';

import { isValidIsoDate } from '@/core/dates/dateValues';
import { dayOf } from '@/data/shared/readers';
import { localised } from '@/i18n/localised';
import { inOneLine } from '@/i18n/inOneLine';
import type { Translate } from '@/i18n/translator';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { Card, IconChip, NoteLine, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import type { Departure } from '../records/availability';
import { modeIcon } from '../words';
import type { PickerProps } from './picking';

export function DeparturePicker({ availability: { departures }, quantity, busy, onPick }: PickerProps) {
  const { t } = useTranslation();
  if (departures.length === 0) return <NoteLine icon="luggage">{t('facilities.departure.none')}</NoteLine>;
  return departures.map((departure) => (
    <DepartureCard
      key={departure.id}
      departure={departure}
      quantity={quantity}
      busy={busy}
      onPress={() => onPick({ departureId: departure.id })}
    />
  ));
}

export function nightsOf({ startsOn, endsOn }: Departure): number | null {
  const [first, last] = [dayOf(startsOn), dayOf(endsOn)];
  if (!isValidIsoDate(first) || !isValidIsoDate(last)) return null;
  return Math.max(0, Math.round((Date.parse(last) - Date.parse(first)) / 86_400_000));
}

function statusOf({ state, remaining: count }: Departure, quantity: number, t: Translate): string {
  if (state !== 'open') return t(`facilities.departure.state.${state}`);
  return t(count >= quantity ? 'facilities.departure.left' : 'facilities.departure.onlyLeft', { count });
}

interface CardProps {
  departure: Departure;
  quantity: number;
  busy: boolean;
  onPress: () => void;
}

function DepartureCard({ departure, quantity, busy, onPress }: CardProps) {
  const { t } = useTranslation();
  const { startsOn, endsOn, state, remaining, description, descriptionAr } = departure;
  const open = state === 'open' && remaining >= quantity;
  const count = nightsOf(departure);
  const words = localised(description, descriptionAr);
  const status = statusOf(departure, quantity, t);
  const departs = t('facilities.departure.departs', { date: longDate(startsOn) });
  return (
    <Pressable
      onPress={onPress}
      disabled={!open || busy}
      accessibilityRole="button"
      aria-disabled={!open || busy}
      style={({ pressed }) => [!open && styles.closed, pressed && styles.pressed]}
    >
      <Card padding={14} accent={open ? colors.gold : colors.borderSoft} style={styles.card}>
        <IconChip
          name={modeIcon.date}
          size={38}
          background={open ? colors.tintGold : colors.canvasAlt}
          color={open ? colors.accentInk : colors.placeholder}
        />
        <View style={styles.words}>
          <Text weight="extrabold">{departs}</Text>
          {endsOn ? (
            <Text size="small" color={colors.muted}>
              {inOneLine([
                t('facilities.departure.returns', { date: longDate(endsOn) }),
                count !== null && t('facilities.departure.nights', { count }),
              ])}
            </Text>
          ) : null}
          {words ? (
            <Text size="small" color={colors.muted} numberOfLines={2}>
              {words}
            </Text>
          ) : null}
        </View>
        <Text size="small" weight="bold" color={open ? colors.greenDeep : colors.muted}>
          {status}
        </Text>
      </Card>
    </Pressable>
  );
}

const styles = themedStyleSheet(() => ({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 2 },
  closed: { opacity: 0.6 },
  pressed: { opacity: 0.82, transform: [{ scale: 0.985 }] },
}));
