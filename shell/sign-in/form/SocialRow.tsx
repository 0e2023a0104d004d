/*
 * Offers other ways to sign in: a divider with a caption, and a row of equally wide provider
 * buttons. The parent supplies the providers and learns by label which one was tapped; no sign-in
 * happens here.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { radius } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';

import { authTheme } from '../look/authTheme';

/**
 * The two lines share the space the caption leaves, which keeps the caption centred whatever its
 * translated length.
 */
export function OrDivider() {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <View style={styles.line} />
      <Text family="body" weight="bold" size="micro" color={authTheme.textMuted} tracking={0.84}>
        {t('auth.orContinue')}
      </Text>
      <View style={styles.line} />
    </View>
  );
}

interface Props {
  /**
   * The label is the React key, the visible text and the value handed to onPress, so no two
   * providers may share one.
   */
  providers: { label: string; icon: IconName }[];
  onPress?: (label: string) => void;
}

/**
 * In a row 300 wide, two providers get (300 - 11) / 2 = 144.5 each. An empty list leaves an empty
 * row.
 */
export function SocialRow({ providers, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      {providers.map(({ label, icon }) => (
        <Pressable
          key={label}
          onPress={() => onPress?.(label)}
          accessibilityRole="button"
          accessibilityLabel={t('form.continueWith', { provider: label })}
          style={({ pressed }) => [styles.provider, pressed && styles.pressed]}
        >
          <Icon name={icon} size={19} color={authTheme.fieldText} />
          <Text family="body" weight="bold" size="small" color={authTheme.fieldText}>
            {label}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 11 },
  line: { flex: 1, height: StyleSheet.hairlineWidth, backgroundColor: authTheme.divider },
  provider: {
    flex: 1,
    height: 49,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 9,
    borderWidth: 1,
    borderColor: authTheme.socialBorder,
    borderRadius: radius.lg,
    backgroundColor: authTheme.socialBg,
  },
  pressed: { backgroundColor: authTheme.socialPressed },
});
