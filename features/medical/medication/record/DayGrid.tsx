import { Pressable, View } from 'react-native';

import type { IsoDate } from '@/core/dates/dateValues';
import type { DayStatus, MedicationDay } from '@/data/medication/doses';
import { dayTone } from '@/features/medical/shared/medication/looks';
import { useTranslation } from '@/i18n/useTranslation';
import { chosenState, Legend, Text } from '@/shell/uiKit';
import { radius, themedStyleSheet } from '@/theme';

const EXPLAINED: readonly DayStatus[] = ['completed', 'partial', 'missed', 'pending'];

interface Props {
  days: readonly MedicationDay[];
  shown: MedicationDay | undefined;
  onOpen: (date: IsoDate) => void;
  /** These are still the days of the month before. */
  isOutdated: boolean;
}

/** A month of doses, each day in the colour of how it went. */
export function DayGrid({ days, shown, onOpen, isOutdated }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <View aria-busy={isOutdated} style={[styles.grid, isOutdated && styles.outdated]}>
        {days.map((day) => (
          <Day
            key={day.date}
            day={day}
            selected={!isOutdated && day === shown}
            onPress={isOutdated ? undefined : () => onOpen(day.date)}
          />
        ))}
      </View>
      <Legend
        style={{ marginTop: 8 }}
        entries={EXPLAINED.map((status) => ({
          label: t(`medical.medication.day.${status}`),
          color: dayTone(status).border,
        }))}
      />
    </>
  );
}

interface DayProps {
  day: MedicationDay;
  selected: boolean;
  onPress?: () => void;
}

function Day({ day: { date, status, summary }, selected, onPress }: DayProps) {
  const { t } = useTranslation();
  const { background, color, border } = dayTone(status);
  const { taken, total } = summary;
  const day = Number(date.slice(8, 10));
  return (
    <Pressable
      onPress={onPress}
      disabled={!onPress}
      accessibilityRole="button"
      accessibilityLabel={t('medical.medication.a11y.day', {
        ...{ day, taken, total },
        status: t(`medical.medication.day.${status}`),
      })}
      {...chosenState(selected)}
      style={({ pressed }) => [styles.place, pressed && styles.pressed]}
    >
      <View
        style={[
          styles.day,
          { backgroundColor: background, borderColor: border },
          selected && styles.selected,
        ]}
      >
        <Text align="center" size="small" weight="extrabold" color={color}>
          {day}
        </Text>
        {total > 0 && (
          <Text align="center" size="micro" weight="semibold" color={color}>
            {`${taken}/${total}`}
          </Text>
        )}
      </View>
    </Pressable>
  );
}

const styles = themedStyleSheet((palette) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -2 },
  outdated: { opacity: 0.5 },
  place: { width: `${100 / 7}%`, aspectRatio: 1, padding: 2 },
  pressed: { opacity: 0.6 },
  day: { flex: 1, alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: radius.md },
  selected: { borderWidth: 2, borderColor: palette.brandInk },
}));
