/*
 * Draws a previous and a next button around the text that says which page is shown. It holds no
 * page of its own: a tap asks the caller for the neighbouring page, and the display moves when the
 * new page arrives as a prop.
 */
import { Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';

interface Props {
  /** Counted from 0. */
  page: number;
  /**
   * A count, not the last index: the last page is pageCount - 1.
   */
  pageCount: number;
  onChange: (page: number) => void;
}

/**
 * Pages count from 0 in the code and from 1 in the text: page 0 of 3 reads as 1 of 3, with
 * previous disabled. With a single page both buttons are disabled. The polite live region lets a
 * screen reader announce the new page without interrupting.
 */
export function Pager({ page, pageCount, onChange }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.pager}>
      <PagerButton
        icon="chevron_left"
        label={t('athletes.pager.previous')}
        disabled={page === 0}
        onPress={() => onChange(page - 1)}
      />
      <Text size={12.5} weight="bold" color={colors.muted} accessibilityLiveRegion="polite">
        {t('athletes.pager.pageOf', { page: page + 1, total: pageCount })}
      </Text>
      <PagerButton
        icon="chevron_right"
        label={t('athletes.pager.next')}
        disabled={page >= pageCount - 1}
        onPress={() => onChange(page + 1)}
      />
    </View>
  );
}

interface ButtonProps {
  icon: IconName;
  label: string;
  /**
   * Blocks the press, tells assistive technology and fades the button, so the ends of the range
   * need no check in onPress.
   */
  disabled: boolean;
  onPress: () => void;
}

function PagerButton({ icon, label, disabled, onPress }: ButtonProps) {
  return (
    <Pressable
      onPress={onPress}
      disabled={disabled}
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityState={{ disabled }}
      style={({ pressed }) => [styles.button, pressed && styles.pressed, disabled && styles.disabled]}
    >
      <Icon name={icon} size={22} color={disabled ? colors.mutedAlt : colors.brandInk} />
    </Pressable>
  );
}

const styles = themedStyleSheet((palette) => ({
  pager: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  button: {
    width: 56,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: radius.lg,
    backgroundColor: palette.surface,
  },
  pressed: { backgroundColor: palette.tintNavy },
  disabled: { opacity: 0.5 },
}));
