import { Pressable, View } from 'react-native';

import { parseIsoDate } from '@/core/dates/dateValues';
import { useTranslation } from '@/i18n/useTranslation';
import { writtenDate } from '@/i18n/writtenDate';
import { chosenState, hint, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { loadColor } from './looks';
import type { Week } from './useWeek';
import { dayText } from './words';

interface Props extends Pick<Week, 'days' | 'day' | 'choose'> {
  /** How much of a day is taken, in per cent. Without it the days say their month instead. */
  loadOf?: (day: string) => number;
  /** Says it in figures, not only in colour. */
  inFigures?: boolean;
}

/** A week, each day with how busy the courts are. */
export function DayStrip({ days, day: shown, choose, loadOf, inFigures = false }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.strip}>
      {days.map((day) => {
        const chosen = day === shown;
        const load = loadOf?.(day);
        const pale = chosen ? colors.onBrandMuted : colors.muted;
        return (
          <Pressable
            key={day}
            onPress={() => choose(day)}
            accessibilityRole="button"
            accessibilityLabel={dayText(day)}
            {...(load !== undefined && hint(`${t('reservations.utilisation')}: ${load}%`))}
            {...chosenState(chosen)}
            style={({ pressed }) => [styles.day, chosen && styles.chosen, pressed && styles.pressed]}
          >
            <Text size="micro" weight="bold" color={pale} numberOfLines={1} adjustsFontSizeToFit>
              {writtenDate(day, { weekday: 'short' }).toUpperCase()}
            </Text>
            <Text
              size="heading"
              weight="extrabold"
              align="center"
              color={chosen ? colors.onBrand : colors.ink}
            >
              {parseIsoDate(day)?.day}
              {load === undefined && (
                <Text size="micro" weight="bold" color={pale}>
                  {`\n${writtenDate(day, { month: 'short' })}`}
                </Text>
              )}
            </Text>
            {load !== undefined &&
              (inFigures ? (
                <Text size="micro" weight="bold" color={chosen ? colors.gold : pale}>
                  {`${load}%`}
                </Text>
              ) : (
                <View style={[styles.dot, { backgroundColor: chosen ? colors.gold : loadColor(load) }]} />
              ))}
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = themedStyleSheet((palette, shadows) => ({
  strip: { flexDirection: 'row', gap: 6 },
  day: {
    flex: 1,
    alignItems: 'center',
    gap: 3,
    paddingVertical: 7,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: radius.lg,
    backgroundColor: palette.surface,
  },
  chosen: { borderColor: palette.navy, backgroundColor: palette.navy, ...shadows.lifted },
  pressed: { opacity: 0.7 },
  dot: { width: 6, height: 6, borderRadius: 3 },
}));
