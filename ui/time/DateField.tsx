import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Keyboard, Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, themedStyleSheet } from '@/theme';
import { Text } from '@/ui/base/Text';
import { ControlChip } from '@/ui/form/ControlChip';
import { FieldLabel } from '@/ui/form/FieldLabel';
import { InputShell } from '@/ui/form/InputShell';

import { DatePickerModal } from './DatePickerModal';
import type { IsoDate } from './dateValues';

export interface DateFieldProps {
  value: IsoDate;
  onChange: (date: IsoDate) => void;
  label?: string;
  /** Only marks the label. */
  required?: boolean;
  placeholder?: string;
  accessibilityLabel?: string;
  minDate?: IsoDate;
  maxDate?: IsoDate;
  compact?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function DateField({
  value,
  onChange,
  label,
  required = true,
  placeholder,
  accessibilityLabel,
  minDate,
  maxDate,
  compact = false,
  style,
}: DateFieldProps) {
  const { t } = useTranslation();
  const [open, setOpen] = useState(false);
  const hint = placeholder ?? t('dates.placeholder');
  const field = accessibilityLabel ?? label ?? hint;

  return (
    <View>
      {label ? <FieldLabel required={required}>{label}</FieldLabel> : null}
      <Pressable
        onPress={() => {
          Keyboard.dismiss();
          setOpen(true);
        }}
        accessibilityRole="button"
        accessibilityLabel={t('dates.openCalendar', { field })}
        aria-valuetext={value || undefined}
      >
        {({ pressed }) => (
          <InputShell focused={pressed || open} compact={compact} style={style}>
            <Text
              size={compact ? 13 : 14}
              weight={value ? 'medium' : 'regular'}
              color={value ? colors.ink : colors.faint}
              numberOfLines={1}
              style={styles.value}
            >
              {value || hint}
            </Text>
            <ControlChip icon="calendar_today" tone="gold" size={compact ? 26 : 30} />
          </InputShell>
        )}
      </Pressable>
      {open && (
        <DatePickerModal
          visible
          value={value}
          title={label ?? field}
          minDate={minDate}
          maxDate={maxDate}
          onClose={() => setOpen(false)}
          onSelect={(date) => {
            onChange(date);
            setOpen(false);
          }}
        />
      )}
    </View>
  );
}

const styles = themedStyleSheet(() => ({ value: { flex: 1 } }));
