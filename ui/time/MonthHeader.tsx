/*
 * Names a month and its year between two arrows. It holds no state: an arrow works out the
 * neighbouring month and passes it to `onChange`, and the heading changes once the owner hands
 * that month back as props.
 */
import { StyleSheet, View } from 'react-native';

import { monthKey, stepMonth } from '@/core/dates/months';
import type { MonthOfYear } from '@/core/dates/months';
import { useTranslation } from '@/i18n/useTranslation';
import { colors, radius } from '@/theme';
import { IconButton } from '@/ui/base/IconButton';
import { LiveText } from '@/ui/base/LiveText';
import { Text } from '@/ui/base/Text';

interface Props extends MonthOfYear {
  /** What its days show. */
  hint?: string;
  /**
   * Gets month and year together, since a step from December 2024 leads to January 2025.
   */
  onChange: (shown: MonthOfYear) => void;
}

/** The name of the month in view, between the ways to its neighbours. */
export function MonthHeader({ month, year, hint, onChange }: Props) {
  const { t } = useTranslation();
  // The sign of `delta` settles the icon, the label and the direction, so they can't disagree.
  // Neither arrow is ever disabled; an owner that wants limits has to apply them in `onChange`.
  const step = (delta: -1 | 1) => (
    <IconButton
      icon={delta < 0 ? 'chevron_left' : 'chevron_right'}
      iconSize={24}
      label={t(delta < 0 ? 'dates.prevMonth' : 'dates.nextMonth')}
      onPress={() => onChange(stepMonth(month, year, delta))}
      rounded={radius.md}
      background={colors.canvasAlt}
    />
  );
  return (
    <View style={styles.row}>
      {step(-1)}
      <View style={styles.title}>
        <LiveText align="center" size="title" weight="extrabold">
          {`${t(`dates.months.${monthKey(month)}`)} ${year}`}
        </LiveText>
        {hint && (
          <Text align="center" size="caption" color={colors.muted}>
            {hint}
          </Text>
        )}
      </View>
      {step(1)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
});
