import { Pressable, View } from 'react-native';

import { shiftMonth } from '@/core/dates/dateValues';
import { MONTH_KEYS } from '@/core/dates/names';
import { useTranslation } from '@/i18n/useTranslation';
import { colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';

interface Props {
  year: number;
  /** 0 (January) to 11. */
  month: number;
  onChange: (shown: { year: number; month: number }) => void;
}

/** The name of the month in view, between the ways to its neighbours. */
export function MonthHeader({ year, month, onChange }: Props) {
  const { t } = useTranslation();
  const step = (delta: -1 | 1) => (
    <Pressable
      onPress={() => onChange(shiftMonth(year, month, delta))}
      accessibilityRole="button"
      accessibilityLabel={t(delta < 0 ? 'dates.prevMonth' : 'dates.nextMonth')}
      style={({ pressed }) => [styles.step, pressed && styles.pressed]}
    >
      <Icon name={delta < 0 ? 'chevron_left' : 'chevron_right'} size={24} color={colors.brandInk} />
    </Pressable>
  );
  return (
    <View style={styles.row}>
      {step(-1)}
      <Text
        align="center"
        size="title"
        weight="extrabold"
        accessibilityLiveRegion="polite"
        style={styles.title}
      >
        {`${t(`dates.months.${MONTH_KEYS[month] ?? 'jan'}`)} ${year}`}
      </Text>
      {step(1)}
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  step: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: radius.md,
    backgroundColor: palette.canvasAlt,
  },
  title: { flex: 1 },
  pressed: { opacity: 0.6 },
}));
