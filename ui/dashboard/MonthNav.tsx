/*
 * Shows a month and its year between two arrows that step back and forward. It keeps no month of
 * its own: a press works out the neighbour from the props and reports it, and the label changes
 * once the owner passes the new values in.
 */
import { View } from 'react-native';

import { monthKey, stepMonth } from '@/core/dates/months';
import { useTranslation } from '@/i18n/useTranslation';
import { colors, themedStyleSheet } from '@/theme';
import { IconButton } from '@/ui/base/IconButton';
import { LiveText } from '@/ui/base/LiveText';
import { scale } from '@/ui/base/scale';

export interface MonthNavProps {
  /** 1 to 12. */
  month: number;
  year: number;
  /**
   * Receives both values, since a step can change the year as well as the month.
   */
  onChange: (month: number, year: number) => void;
  /** "navy" stands on the hero, "surface" on a card. */
  tone?: 'navy' | 'surface';
}

/**
 * The tone picks one colour for the label and arrows and one ground for the buttons.
 */
export function MonthNav({ month, year, onChange, tone = 'navy' }: MonthNavProps) {
  const { t } = useTranslation();
  const color = tone === 'navy' ? colors.onBrand : colors.brandInk;
  const background = tone === 'navy' ? colors.brandFillStrong : colors.tintNeutral;

  // A plain function that returns an element, called once for each direction; the sign of delta
  // picks the icon and the spoken label.
  const stepButton = (delta: -1 | 1) => (
    <IconButton
      icon={delta < 0 ? 'chevron_left' : 'chevron_right'}
      label={t(delta < 0 ? 'dashboard.a11y.previousMonth' : 'dashboard.a11y.nextMonth')}
      onPress={() => {
        // Month and year go in together: a step forward from December or back from January crosses
        // into another year.
        const stepped = stepMonth(month, year, delta);
        onChange(stepped.month, stepped.year);
      }}
      size={scale(26)}
      iconSize={scale(18)}
      color={color}
      background={background}
    />
  );

  return (
    <View style={styles.row}>
      {stepButton(-1)}
      <LiveText align="center" size={scale(12)} weight="extrabold" color={color} style={styles.label}>
        {`${t(`dashboard.month.${monthKey(month)}`)} ${year}`}
      </LiveText>
      {stepButton(1)}
    </View>
  );
}

/**
 * The minimum width keeps the arrows from shifting between short month names.
 */
const styles = themedStyleSheet(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(6) },
  label: { minWidth: scale(78) },
}));
