/*
 * Draws a search bar with an optional filter button. With onChangeText it holds a real input, and
 * without it the same bar only shows the placeholder as text. The typed text belongs to the owner,
 * who gets each change and passes the value back; the bar itself remembers only whether it has the
 * focus.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, fonts, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { IconButton } from '@/ui/base/IconButton';
import { Text } from '@/ui/base/Text';
import { KitInput } from '@/ui/form/field/KitInput';
import { Card } from '@/ui/surface/Card';

export interface SearchBarProps {
  placeholder: string;
  /** What it searches, where the placeholder says something else. */
  accessibilityLabel?: string;
  /**
   * Used only together with onChangeText.
   */
  value?: string;
  /** Without it the bar shows its placeholder and takes no input. */
  onChangeText?: (text: string) => void;
  /**
   * This alone decides whether the button is drawn; onFilterPress does not make it appear.
   */
  filter?: boolean;
  filterIcon?: IconName;
  onFilterPress?: () => void;
}

export function SearchBar({
  placeholder,
  accessibilityLabel = placeholder,
  value,
  onChangeText,
  filter = false,
  filterIcon = 'tune',
  onFilterPress,
}: SearchBarProps) {
  const { t } = useTranslation();
  // Kept here because the border that shows the focus belongs to the card around the input, which
  // cannot see the focus itself.
  const [focused, setFocused] = useState(false);
  // The focused style comes last so that its border colour wins over the card's.
  return (
    <Card padding={0} style={[styles.card, focused && styles.focused]}>
      <View style={styles.bar}>
        <Icon name="search" size={20} color={colors.mutedAlt} />
        {onChangeText ? (
          <KitInput
            size={13}
            value={value}
            onChangeText={onChangeText}
            placeholder={placeholder}
            accessibilityLabel={accessibilityLabel}
            returnKeyType="search"
            onFocus={() => setFocused(true)}
            onBlur={() => setFocused(false)}
            style={styles.input}
          />
        ) : (
          <Text size="small" color={colors.faint} numberOfLines={1} style={styles.text}>
            {placeholder}
          </Text>
        )}
        {filter && (
          <IconButton
            icon={filterIcon}
            label={t('common.filter')}
            onPress={() => onFilterPress?.()}
            size={28}
          />
        )}
      </View>
    </Card>
  );
}

/**
 * The input is as high as the bar, so a tap above or below the text still lands in it. Focus
 * changes a colour only, so nothing moves. The text's flex pushes the filter button to the end
 * when there is no input.
 */
const styles = themedStyleSheet((palette) => ({
  card: { borderRadius: radius.lg },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 9,
    minHeight: 44,
    paddingHorizontal: 14,
  },
  focused: { borderColor: palette.brandInk },
  input: { minHeight: 44, fontFamily: fonts.regular },
  text: { flex: 1 },
}));
