/*
 * Chooses a time from columns of hours, minutes and periods. The time being put together is local
 * state in 12-hour form, and each tap passes through `pick`, which fits it to the allowed times.
 * What the columns offer is derived from that state on every render. Only Done and Clear report a
 * time; closing the card drops whatever was picked.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { formatTime12, from12Hour, periodText } from '@/core/dates/timeValues';
import type { Time12, TimeOfDay } from '@/core/dates/timeValues';
import { padded } from '@/core/words/digits';
import { useTranslation } from '@/i18n/useTranslation';
import { isLayoutRTL } from '@/platform/layoutDirection';
import { colors, themedStyleSheet } from '@/theme';
import { IconButton } from '@/ui/base/IconButton';
import { Text } from '@/ui/base/Text';
import { OptionEmpty } from '@/ui/form/select/OptionRow';

import { PickerCard } from './PickerCard';
import { PickerFooter } from './PickerFooter';
import { currentQuarter, nearestAllowed, startTime, timeChoice } from './timeChoice';
import { Column } from './TimeColumn';

export interface TimePickerModalProps {
  visible: boolean;
  value: TimeOfDay;
  title?: string;
  onClose: () => void;
  /** Receives "" when the user clears the time. */
  onSelect: (time: TimeOfDay) => void;
  /**
   * When these leave no period to offer, a message stands below the columns.
   */
  allowedTimes?: readonly TimeOfDay[];
}

/** Chooses a time in three taps or fewer. Show it only while it is open: it begins at its value once. */
export function TimePickerModal({
  visible,
  value,
  title,
  onClose,
  onSelect,
  allowedTimes,
}: TimePickerModalProps) {
  const { t } = useTranslation();
  // The function form runs on the first render only, so later changes to `value` or `allowedTimes`
  // don't reset what the user has picked.
  const [time, setTime] = useState(() => startTime(value, allowedTimes));
  const heading = title ?? t('time.eyebrow');
  const choice = timeChoice(allowedTimes);
  // One changed part can make the whole time unavailable, so the merged time is fitted and not
  // just the part. If only 9:00 AM and 2:30 PM are allowed, switching 9:00 AM to PM gives 9:00 PM,
  // which isn't on offer, and the hour and minute have to move as well.
  const pick = (changed: Partial<Time12>) => setTime(nearestAllowed({ ...time, ...changed }, choice));
  // A time reads from the left in every language: hours, then minutes.
  const minutesFirst = isLayoutRTL();

  // Hours depend on the period alone, while minutes depend on both hour and period. The columns
  // need keys because they are rendered from an array. A right-to-left row starts at the right, so
  // there the minutes come first in the array to end up right of the hours, and the keyboard
  // begins in them.
  const hours = (
    <Column
      first={!minutesFirst}
      key="hour"
      label={t('time.hour')}
      items={choice.hours(time.period).map((hour) => ({ key: hour, label: String(hour) }))}
      value={time.hour}
      onChange={(hour) => pick({ hour })}
    />
  );
  // The key stays a number while the label is padded: 5 is shown as "05".
  const minutes = (
    <Column
      first={minutesFirst}
      key="minute"
      label={t('time.minute')}
      items={choice.minutes(time.hour, time.period).map((minute) => ({ key: minute, label: padded(minute) }))}
      value={time.minute}
      onChange={(minute) => pick({ minute })}
    />
  );

  return (
    <PickerCard visible={visible} onClose={onClose} label={heading} closeLabel={t('time.close')}>
      <View style={styles.header}>
        <Text align="center" size="title" weight="extrabold" numberOfLines={1} accessibilityRole="header">
          {heading}
        </Text>
        <IconButton
          icon="close"
          label={t('time.close')}
          onPress={onClose}
          color={colors.mutedAlt}
          style={styles.close}
        />
      </View>
      <View style={styles.columns}>
        {minutesFirst ? [minutes, hours] : [hours, minutes]}
        <Column
          label={t('time.period')}
          items={choice.periods.map((period) => ({ key: period, label: periodText(period) }))}
          value={time.period}
          onChange={(period) => pick({ period })}
        />
      </View>
      {choice.periods.length === 0 && <OptionEmpty>{t('form.noOptions')}</OptionEmpty>}
      <PickerFooter
        buttons={[
          { label: t('time.clear'), onPress: () => onSelect(''), disabled: !value },
          { label: t('time.now'), onPress: () => pick(currentQuarter()) },
          {
            label: t('time.done'),
            // Now only moves the columns, so its time still needs Done. The state is turned from
            // 12-hour parts into a `TimeOfDay` here, both for the result and for the text on the
            // button.
            onPress: () => onSelect(from12Hour(time)),
            disabled: !choice.allows(time),
            primary: true,
            value: formatTime12(from12Hour(time)),
          },
        ]}
      />
    </PickerCard>
  );
}

const styles = themedStyleSheet(() => ({
  header: { justifyContent: 'center', minHeight: 56, paddingHorizontal: 48 },
  close: { position: 'absolute', end: 6 },
  columns: { flexDirection: 'row', flexShrink: 1, gap: 10, paddingHorizontal: 16 },
}));
