/*
 * Offers the countries with their flags and dialling codes, a pinned group first, and reports the
 * code of the one pressed. The list is put in order on each render from the named countries, and
 * the current region decides which row is ticked. The panel is a separate frame that takes the
 * list, or anything else, as its children.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { namedCountries } from '@/core/countries/countryNames';
import { COUNTRIES } from '@/core/countries/phoneCountries';
import type { PhoneCountry } from '@/core/countries/phoneCountries';
import { isLayoutRTL } from '@/platform/layoutDirection';
import { radius } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { OptionList } from '@/ui/form/select/OptionList';

import { authTheme } from '../look/authTheme';

/**
 * The order here is the order on the screen.
 */
const PINNED = ['EG', 'AE', 'SA', 'KW', 'QA', 'GB', 'US'];

/**
 * Given FR, AE and EG, it returns EG, AE, FR: the pinned ones in the order of PINNED, the others
 * as they came.
 */
function pinnedFirst(countries: PhoneCountry[]): PhoneCountry[] {
  // A pinned code that isn't among the countries yields an empty array, which flatMap drops, so no
  // gap is left in the list.
  const pinned = PINNED.flatMap((pin) => countries.find(({ code }) => code === pin) ?? []);
  // Leaves out the pinned codes, which would otherwise appear a second time further down.
  return [...pinned, ...countries.filter(({ code }) => !PINNED.includes(code))];
}

interface Props {
  /**
   * A country code such as "EG", not a dialling code. When it matches no country, no row is
   * ticked.
   */
  region: string;
  onPick: (region: string) => void;
}

/** The countries, the club's neighbours first. */
export function CountryList({ region, onPick }: Props) {
  return (
    <OptionList options={pinnedFirst(namedCountries(COUNTRIES))} maxHeight={202}>
      {(country) => <CountryRow country={country} selected={country.code === region} onPress={onPick} />}
    </OptionList>
  );
}

/**
 * In a right-to-left layout the end is the left side, so flex-end keeps the panel there.
 */
export function CountryPanel({ children }: { children: ReactNode }) {
  // At the dialling code, which stands on the left in every language.
  return <View style={[styles.panel, isLayoutRTL() && styles.atEnd]}>{children}</View>;
}

interface RowProps {
  country: PhoneCountry;
  selected: boolean;
  onPress: (region: string) => void;
}

/**
 * The label joins name and dialling code for a screen reader, and the pressed style comes last so
 * that it also shows on the selected row.
 */
function CountryRow({ country: { code, name, dialCode, flag }, selected, onPress }: RowProps) {
  return (
    <Pressable
      onPress={() => onPress(code)}
      accessibilityRole="button"
      accessibilityLabel={`${name} ${dialCode}`}
      aria-selected={selected}
      style={({ pressed }) => [styles.row, selected && styles.selected, pressed && styles.pressed]}
    >
      <Text size="heading" color={authTheme.fieldText}>
        {flag}
      </Text>
      <Text
        family="body"
        weight="medium"
        size="small"
        color={authTheme.fieldText}
        numberOfLines={1}
        style={styles.name}
      >
        {name}
      </Text>
      <Text family="body" weight="bold" size="small" color={authTheme.textSecondary}>
        {dialCode}
      </Text>
      {selected && <Icon name="check" size={16} color={authTheme.gold} />}
    </Pressable>
  );
}

/**
 * The name takes the free width and is cut to one line, which keeps the dialling code and the tick
 * at the row's end.
 */
const styles = StyleSheet.create({
  panel: {
    width: 246,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: authTheme.panelBorder,
    borderRadius: radius.lg,
    backgroundColor: authTheme.panelBg,
    boxShadow: '0px 14px 34px rgba(0, 0, 0, 0.4)',
  },
  atEnd: { alignSelf: 'flex-end' },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 13 },
  selected: { backgroundColor: authTheme.panelRowActive },
  pressed: { backgroundColor: authTheme.panelRowPressed },
  name: { flex: 1 },
});
