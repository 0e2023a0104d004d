import { Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';

interface Props {
  /** Counted from 0. */
  page: number;
  pages: number;
  onChange: (page: number) => void;
}

export function Pager({ page, pages, onChange }: Props) {
  const { t } = useTranslation();
  const step = (to: number) => {
    const disabled = to < 0 || to >= pages;
    return (
      <Pressable
        onPress={() => onChange(to)}
        disabled={disabled}
        accessibilityRole="button"
        accessibilityLabel={t(to < page ? 'sports.teamDetail.prevPage' : 'sports.teamDetail.nextPage')}
        aria-disabled={disabled}
        style={({ pressed }) => [styles.step, disabled && styles.disabled, pressed && styles.pressed]}
      >
        <Icon
          name={to < page ? 'chevron_left' : 'chevron_right'}
          size={24}
          color={disabled ? colors.faint : colors.brandInk}
        />
      </Pressable>
    );
  };
  return (
    <View style={styles.pager}>
      {step(page - 1)}
      <Text size={13} weight="bold" color={colors.inkSoft} accessibilityLiveRegion="polite">
        {t('sports.teamDetail.pageOf', { current: page + 1, total: pages })}
      </Text>
      {step(page + 1)}
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  pager: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 16 },
  step: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: radius.md,
    backgroundColor: palette.surface,
  },
  disabled: { opacity: 0.5 },
  pressed: { opacity: 0.6 },
}));
