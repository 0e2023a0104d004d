import { Pressable, View } from 'react-native';

import type { IsoDate } from '@/core/dates/dateValues';
import { formatSpan, formatTime } from '@/core/dates/timeValues';
import { useTranslation } from '@/i18n/useTranslation';
import { BrandLoader, chosenState, FormHint, Icon, QueryBoundary, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { useFacilitySlots } from './hooks';
import type { FacilitySlot } from './records';

type Times = Pick<FacilitySlot, 'startTime' | 'endTime'>;

interface Props {
  facilityId: string;
  /** Empty until one is chosen. */
  date: IsoDate;
  chosen: Times;
  onChoose: (times: Times) => void;
}

/** The hours of a day in which a facility can be had. */
export function Slots({ facilityId, date, chosen, onChoose }: Props) {
  const { t } = useTranslation();
  const query = useFacilitySlots(facilityId, date);
  if (date === '') return <FormHint>{t('crm.bookings.pickDateFirst')}</FormHint>;
  return (
    <QueryBoundary
      compact
      query={query}
      loadingLabel={t('crm.bookings.loadingSlots')}
      skeleton={<BrandLoader size={48} label={t('crm.bookings.loadingSlots')} />}
      empty={query.data?.length === 0 && <FormHint>{t('crm.bookings.noSlots')}</FormHint>}
    >
      <View style={styles.slots}>
        {query.data?.map((slot) => (
          <Slot
            key={slot.startTime + slot.endTime}
            slot={slot}
            isChosen={slot.startTime === chosen.startTime && slot.endTime === chosen.endTime}
            onPress={() => onChoose({ startTime: slot.startTime, endTime: slot.endTime })}
          />
        ))}
      </View>
    </QueryBoundary>
  );
}

interface SlotProps {
  slot: FacilitySlot;
  isChosen: boolean;
  onPress: () => void;
}

function Slot({ slot, isChosen, onPress }: SlotProps) {
  const { t } = useTranslation();
  const { startTime: start, endTime: end, available, price } = slot;
  const ink = isChosen ? colors.accentInk : colors.inkSoft;
  return (
    <Pressable
      onPress={onPress}
      disabled={!available}
      accessibilityRole="button"
      accessibilityLabel={t('crm.bookings.slotLabel', { start: formatTime(start), end: formatTime(end) })}
      aria-disabled={!available}
      {...chosenState(isChosen)}
      style={({ pressed }) => [
        styles.slot,
        isChosen && styles.chosen,
        !available && styles.taken,
        pressed && styles.pressed,
      ]}
    >
      <View style={styles.times}>
        <Icon name={available ? (isChosen ? 'check_circle' : 'schedule') : 'block'} size={14} color={ink} />
        <Text size="small" weight="bold" color={ink}>
          {formatSpan(start, end).replace(' – ', '–')}
        </Text>
      </View>
      {price > 0 && (
        <Text size="micro" color={colors.muted}>
          {t('crm.bookings.priceValue', { price })}
        </Text>
      )}
    </Pressable>
  );
}

const styles = themedStyleSheet((palette) => ({
  slots: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  slot: {
    alignItems: 'center',
    justifyContent: 'center',
    flexGrow: 1,
    flexBasis: '45%',
    maxWidth: '49%',
    gap: 3,
    minHeight: 52,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: radius.md,
    backgroundColor: palette.surface,
  },
  times: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  chosen: { borderColor: palette.gold, backgroundColor: palette.tintGold },
  taken: { opacity: 0.55 },
  pressed: { opacity: 0.72 },
}));
