import { ActivityIndicator, Pressable, View } from 'react-native';

import { spoken } from '@/i18n/inOneLine';
import { Icon, IconChip, Text } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

interface Props {
  icon: IconName;
  title: string;
  /** What a press does, or what belongs here. */
  hint: string;
  onPress: () => void;
  busy?: boolean;
  /** Stands at the end of the row. */
  end?: IconName;
  /** Whether it is the place of a file, and holds one. */
  look?: 'plain' | 'empty' | 'filled';
}

/** A file to fetch, to choose or to take out again. */
export function FileButton({ icon, title, hint, onPress, busy = false, end, look = 'plain' }: Props) {
  const filled = look === 'filled';
  return (
    <Pressable
      onPress={onPress}
      disabled={busy}
      accessibilityRole="button"
      accessibilityLabel={spoken([title, hint])}
      aria-busy={busy}
      aria-disabled={busy}
      style={({ pressed }) => [styles.button, styles[look], pressed && styles.pressed]}
    >
      <IconChip
        name={icon}
        size={40}
        rounded={radius.pill}
        color={filled ? colors.greenDeep : colors.brandInk}
        background={filled ? colors.tintGreen : colors.tintNavy}
      />
      <View style={styles.words}>
        <Text weight="extrabold" numberOfLines={1} ellipsizeMode="middle">
          {title}
        </Text>
        <Text size="caption" color={colors.muted}>
          {hint}
        </Text>
      </View>
      {busy ? (
        <ActivityIndicator size="small" color={colors.brandInk} />
      ) : (
        end && <Icon name={end} size={18} color={colors.mutedAlt} />
      )}
    </Pressable>
  );
}

const styles = themedStyleSheet((palette) => ({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1.5,
    borderRadius: radius.lg,
  },
  plain: { marginTop: 14, borderColor: palette.border, backgroundColor: palette.surface },
  empty: { borderStyle: 'dashed', borderColor: palette.borderStrong, backgroundColor: palette.canvasAlt },
  filled: { borderColor: palette.green, backgroundColor: palette.tintGreen },
  words: { flex: 1, gap: 2 },
  pressed: { opacity: 0.72 },
}));
