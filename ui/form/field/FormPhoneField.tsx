import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { namedCountries } from '@/core/countries/countryNames';
import { COUNTRIES } from '@/core/countries/dialCountries';
import { internationalNumber, numberFault } from '@/core/countries/phoneNumbers';
import { isPhoneBegun } from '@/core/words/digits';
import { useTranslation } from '@/i18n/useTranslation';
import { colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';

import { DropdownAnchor } from '../select/DropdownAnchor';
import { DropdownSearch } from '../select/DropdownSearch';
import { useMatches } from '../select/matches';
import { OptionList } from '../select/OptionList';
import { OptionEmpty, OptionRow } from '../select/OptionRow';
import { useIsStored, useUnfit } from '../FormFields';
import { FormField } from './FormField';
import { InputShell } from './InputShell';
import { KitInput, fromLeft } from './KitInput';
import { useFigures } from './useFigures';

interface Props {
  label?: string;
  dialCode: string;
  onDialCodeChange: (dialCode: string) => void;
  /** The number without its dial code. */
  value: string;
  onChangeText: (value: string) => void;
  placeholder?: string;
  required?: boolean;
  hint?: string;
  maxLength?: number;
}

const MOST_SHOWN = 40;

/**
 * A phone number in two halves. It stays as it is typed or pasted. A whole one has a country's code of its own, which
 * then shows in place of the chosen one, and goes there when the field is left.
 */
export function FormPhoneField({ dialCode, value, maxLength, ...field }: Props) {
  const { t } = useTranslation();
  const [open, setOpen] = useState(false);
  const [search, setSearch] = useState('');
  const label = field.label ?? t('form.phoneNumber');
  const typing = useFigures({ keyboardType: 'phone-pad', value, onChangeText: field.onChangeText });
  const read = internationalNumber(dialCode, value);
  const code = codeOf(read, dialCode);
  const isStored = useIsStored(value);
  // With another country's code it is another number, which nobody has stored.
  const [start] = useState(dialCode);
  const isKept = dialCode === start && isStored;
  const fault = isKept || isPhoneBegun(value) ? undefined : numberFault(read);
  useUnfit(fault !== undefined);
  const [left, setLeft] = useState(value);
  // One that is too short may pass with the next keys.
  const isWrong = fault !== undefined && (!read || fault === 'TOO_LONG' || left === value);
  // The code that a number has of its own would outdo the chosen one, so it changes there.
  const choose = (dial: string) => {
    const isFree = codeOf(internationalNumber(dial, value), dial) === dial;
    if (isFree) field.onDialCodeChange(dial);
    else field.onChangeText(dial + read.slice(code.length || 1));
  };

  const settle = () => {
    typing.settle?.();
    setLeft(value);
    const rest = value.trim().slice(code.length).trim();
    if (!code || !value.trim().startsWith(code) || internationalNumber(code, rest) !== read) return;
    field.onChangeText(rest);
    setLeft(rest);
    // Last: an owner that holds both in one value may keep only this, and the whole number with it.
    if (code !== dialCode) field.onDialCodeChange(code);
  };

  return (
    <FormField
      label={label}
      required={field.required}
      hint={field.hint}
      error={isWrong ? t(read ? 'form.phoneLength' : 'form.phoneInvalid') : undefined}
    >
      {({ focused, input }) => (
        <DropdownAnchor
          open={open}
          searchable
          onRequestClose={() => setOpen(false)}
          trigger={
            <View style={[styles.row, fromLeft]}>
              <DialCode value={code} open={open} onPress={() => setOpen(!open)} />
              <InputShell focused={focused} invalid={isWrong} style={styles.number}>
                <KitInput
                  {...input}
                  {...typing}
                  settle={settle}
                  maxLength={maxLength}
                  placeholder={field.placeholder ?? '100 000 0000'}
                  keyboardType="phone-pad"
                  style={styles.fromLeft}
                />
              </InputShell>
            </View>
          }
        >
          <DropdownSearch
            value={search}
            onChangeText={setSearch}
            placeholder={t('form.searchCountry')}
            accessibilityLabel={t('form.searchCountryCode')}
          />
          <Countries
            search={search}
            dialCode={code}
            onPick={(dial) => {
              setSearch('');
              setOpen(false);
              choose(dial);
            }}
          />
        </DropdownAnchor>
      )}
    </FormField>
  );
}

/** The code with which a number begins: the chosen one as long as it does, or may do. */
function codeOf(number: string, chosen: string): string {
  if (number.startsWith(chosen) || chosen.startsWith(number)) return chosen;
  return COUNTRIES.find(({ dial }) => number.startsWith(dial))?.dial ?? '';
}

interface DialCodeProps {
  value: string;
  open: boolean;
  onPress: () => void;
}

function DialCode({ value, open, onPress }: DialCodeProps) {
  const { t } = useTranslation();
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={t('form.countryCode')}
      aria-valuetext={value}
      aria-expanded={open}
      style={({ pressed }) => [styles.dial, pressed && styles.pressed]}
    >
      <InputShell focused={open}>
        <Text size="title">{COUNTRIES.find(({ dial }) => dial === value)?.flag}</Text>
        <Text weight="extrabold" color={colors.brandInk} style={styles.code}>
          {value || '+—'}
        </Text>
        <Icon name={open ? 'expand_less' : 'expand_more'} size={18} color={colors.mutedAlt} />
      </InputShell>
    </Pressable>
  );
}

interface CountriesProps {
  search: string;
  dialCode: string;
  onPick: (dialCode: string) => void;
}

function Countries({ search, dialCode, onPick }: CountriesProps) {
  const { t } = useTranslation();
  const matches = useMatches(namedCountries(COUNTRIES), search, ({ name, dial }) => `${name}\n${dial}`);
  if (matches.length === 0) return <OptionEmpty>{t('form.noMatches')}</OptionEmpty>;
  return (
    <OptionList options={matches.slice(0, MOST_SHOWN)} search={search}>
      {(country, last) => (
        <OptionRow
          label={`${country.flag}  ${country.name}`}
          trailing={country.dial}
          selected={country.dial === dialCode}
          last={last}
          onPress={() => onPick(country.dial)}
        />
      )}
    </OptionList>
  );
}

const styles = themedStyleSheet(() => ({
  // A phone number reads from the left in every language, its dial code first.
  row: { flexDirection: 'row', gap: 8 },
  dial: { minWidth: 104, borderRadius: radius.lg },
  code: { flexGrow: 1 },
  fromLeft: { textAlign: 'left' },
  number: { flex: 1, paddingVertical: 0 },
  pressed: { opacity: 0.72 },
}));
