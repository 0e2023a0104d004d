import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Icon } from '@/ui/base/Icon';
import { colors, themedStyleSheet } from '@/theme';

import { KitInput } from './KitInput';

interface Props {
  value: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
  accessibilityLabel?: string;
  autoFocus?: boolean;
  trailing?: ReactNode;
}

/** The search row at the top of a panel. */
export function DropdownSearch({
  value,
  onChangeText,
  placeholder = 'Search…',
  accessibilityLabel = placeholder,
  autoFocus = true,
  trailing,
}: Props) {
  return (
    <View style={styles.row}>
      <Icon name="search" size={17} color={colors.brandInk} />
      <KitInput
        size={13.5}
        value={value}
        onChangeText={onChangeText}
        placeholder={placeholder}
        accessibilityLabel={accessibilityLabel}
        autoFocus={autoFocus}
        autoCorrect={false}
        returnKeyType="search"
      />
      {trailing}
    </View>
  );
}

const styles = themedStyleSheet((colors) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    backgroundColor: colors.canvasAlt,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderSoft,
  },
}));
