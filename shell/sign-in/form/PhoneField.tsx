/*
 * Lets a person choose a country's dialling code and type a phone number beside it. The parent
 * owns the number and the region, while this component keeps only whether the list is open and
 * whether the input has focus. The region is looked up for its flag, name and code; a pick in the
 * list goes back through onRegionChange, and the next render shows the new country. Error,
 * validity and focus are merged into one state for the frame.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { countryName } from '@/core/countries/countryNames';
import { getCountry } from '@/core/countries/phoneNumbers';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { fromLeft } from '@/ui/form/field/KitInput';
import { DropdownAnchor } from '@/ui/form/select/DropdownAnchor';

import { authTheme } from '../look/authTheme';
import { AuthTextInput } from './AuthTextInput';
import type { ReturnKey } from './AuthTextInput';
import { CountryList, CountryPanel } from './CountryList';
import { FieldFrame, FieldLabel, FieldNote, fieldState } from './FieldFrame';

interface Props extends ReturnKey {
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  /**
   * Called after the field has cleared its own focus state.
   */
  onBlur?: () => void;
  /** A country's two-letter code. */
  region: string;
  onRegionChange: (region: string) => void;
  placeholder?: string;
  error?: string | null;
  valid?: boolean;
}

/**
 * The value, its change handler and the return-key props travel on in input. onBlur is taken out
 * of that group because the field wraps it in a handler of its own.
 */
export function PhoneField({
  label,
  region,
  onRegionChange,
  placeholder = '10 1234 5678',
  error,
  valid = false,
  onBlur,
  ...input
}: Props) {
  const { t } = useTranslation();
  const [open, setOpen] = useState(false);
  const [focused, setFocused] = useState(false);
  const { name, dialCode, flag } = getCountry(region);
  // The tick follows this merged state, not valid itself, so an error hides the tick even when
  // valid is true.
  const state = fieldState(error, valid, focused);

  // Built ahead of the return because the whole row, code button and number together, is handed to
  // DropdownAnchor as its trigger.
  const row = (
    // A phone number reads from the left in every language, its dialling code first.
    <View style={[styles.row, fromLeft]}>
      <Pressable
        onPress={() => setOpen(!open)}
        accessibilityRole="button"
        accessibilityLabel={`${t('form.countryCode')}: ${countryName(name)} ${dialCode}`}
        aria-expanded={open}
        style={({ pressed }) => [styles.trigger, pressed && styles.pressed]}
      >
        <Text size="heading" color={authTheme.fieldText}>
          {flag}
        </Text>
        <Text family="body" weight="bold" color={authTheme.fieldText}>
          {dialCode}
        </Text>
        <Icon name="expand_more" size={18} color={authTheme.textSecondary} style={open && styles.turned} />
      </Pressable>
      <FieldFrame state={state} style={styles.number}>
        <AuthTextInput
          {...input}
          placeholder={placeholder}
          accessibilityLabel={label}
          keyboardType="phone-pad"
          autoComplete="tel"
          onFocus={() => setFocused(true)}
          onBlur={() => {
            // Without this the frame would keep its focus ring after the input is left.
            setFocused(false);
            onBlur?.();
          }}
        />
        {state === 'valid' && <Icon name="check_circle" size={19} color={authTheme.validText} />}
      </FieldFrame>
    </View>
  );

  return (
    <View>
      <FieldLabel>{label}</FieldLabel>
      <DropdownAnchor open={open} onRequestClose={() => setOpen(false)} trigger={row} panel={CountryPanel}>
        <CountryList
          region={region}
          onPick={(code) => {
            // Closes the list on every pick, also when the region picked is the current one.
            setOpen(false);
            onRegionChange(code);
          }}
        />
      </DropdownAnchor>
      <FieldNote error={error} />
    </View>
  );
}

/**
 * The code button has the same height, 53, as FieldFrame, so the two line up. The number style is
 * applied last in the frame: its padding of 10 beats the 15 and 14.5 set there, and its gap of 4
 * beats 11.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 9 },
  trigger: {
    height: 53,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 9,
    borderWidth: 1,
    borderColor: authTheme.inputBorderSoft,
    borderRadius: 14,
    backgroundColor: authTheme.inputBg,
  },
  pressed: { backgroundColor: authTheme.ghostPressed },
  turned: { transform: [{ rotate: '180deg' }] },
  // On the narrowest phones ten digits just fit beside the tick.
  number: { flex: 1, gap: 4, paddingHorizontal: 10 },
});
