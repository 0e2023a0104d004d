import { View } from 'react-native';

import { useDayNow } from '@/core/dates/useToday';
import { dayWords } from '@/features/attendance/shared/sessionWords';
import { listed } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { Chip, DateField, FieldLabel, FormHint, Icon, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

interface Props {
  /** In their order. */
  days: readonly string[];
  onChange: (days: string[]) => void;
  /** The days that can't be had. */
  taken: readonly string[];
}

/** Days from today on, gathered one after the other. */
export function DayPicks({ days, onChange, taken }: Props) {
  const { t } = useTranslation();
  const today = useDayNow();
  const add = (day: string) => {
    if (day) onChange([...new Set([...days, day])].sort());
  };
  return (
    <View>
      <FieldLabel>{t('sports.teamDetail.sessionDates')}</FieldLabel>
      <DateField
        accessibilityLabel={t('sports.teamDetail.sessionDates')}
        placeholder={t('sports.teamDetail.addAnotherDate')}
        value=""
        onChange={add}
        minDate={today}
      />
      {days.length > 0 && (
        <View style={styles.panel}>
          <View style={styles.head}>
            <Icon name="event_repeat" size={16} color={colors.brandInk} />
            <Text size="micro" weight="extrabold" tracking={0.7} color={colors.brandInk}>
              {t('sports.teamDetail.daysSelected', { count: days.length }).toUpperCase()}
            </Text>
          </View>
          <View style={styles.chips}>
            {days.map((day) => (
              <DayChip
                key={day}
                day={day}
                taken={taken.includes(day)}
                onRemove={() => onChange(days.filter((other) => other !== day))}
              />
            ))}
          </View>
        </View>
      )}
      {taken.length > 0 && (
        <FormHint tone="error">
          {t('sports.teamDetail.daysAlreadyHaveSession', { dates: listed(taken.map(longDate)) })}
        </FormHint>
      )}
    </View>
  );
}

function DayChip({ day, taken, onRemove }: { day: string; taken: boolean; onRemove: () => void }) {
  const { t } = useTranslation();
  const words = dayWords(day, t);
  return (
    <Chip
      label={[words.weekday, words.day, words.month].join(' ')}
      invalid={taken}
      endIcon="close"
      onPress={onRemove}
      accessibilityLabel={t('sports.teamDetail.a11yRemoveDate', { date: longDate(day) })}
    />
  );
}

const styles = themedStyleSheet((palette) => ({
  panel: {
    gap: 10,
    marginTop: 10,
    padding: 12,
    borderWidth: 1,
    borderColor: palette.borderSoft,
    borderRadius: radius.lg,
    backgroundColor: palette.canvasAlt,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
}));
