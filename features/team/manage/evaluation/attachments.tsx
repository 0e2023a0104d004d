import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { Icon, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';
import type { IconName } from '@/ui/base/Icon';

interface ButtonProps {
  icon: IconName;
  label: string;
  onPress: () => void;
}

export function AttachButton({ icon, label, onPress }: ButtonProps) {
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={label}
      style={({ pressed }) => [styles.row, styles.empty, pressed && styles.pressed]}
    >
      <Icon name={icon} size={18} color={colors.brandInk} />
      <Text size="small" weight="bold" color={colors.brandInk}>
        {label}
      </Text>
    </Pressable>
  );
}

interface AttachedProps {
  /** What shows it: a picture or an icon. */
  children: ReactNode;
  name: string;
  removeLabel: string;
  onRemove: () => void;
}

export function Attached({ children, name, removeLabel, onRemove }: AttachedProps) {
  return (
    <View style={[styles.row, styles.filled]}>
      {children}
      <Text size="small" weight="bold" numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
        {name}
      </Text>
      <Pressable
        onPress={onRemove}
        accessibilityRole="button"
        accessibilityLabel={removeLabel}
        style={({ pressed }) => [styles.remove, pressed && styles.pressed]}
      >
        <Icon name="close" size={18} color={colors.mutedAlt} />
      </Pressable>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 46,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: radius.lg,
    backgroundColor: palette.surface,
  },
  empty: { justifyContent: 'center', borderStyle: 'dashed', borderColor: palette.borderStrong },
  filled: { paddingStart: 12 },
  name: { flex: 1 },
  remove: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  pressed: { opacity: 0.6 },
}));
