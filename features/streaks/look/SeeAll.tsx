import { Pressable } from 'react-native';

import { Text } from '@/shell/uiKit';
import { colors } from '@/theme';

/** At the end of a section's head: leads to the rest of it, where there is a way. */
export const SeeAll = ({ label, onPress }: { label: string; onPress?: () => void }) =>
  onPress && (
    <Pressable onPress={onPress} accessibilityRole="button" hitSlop={14}>
      {({ pressed }) => (
        <Text size="small" weight="bold" color={pressed ? colors.gold : colors.accentInk}>
          {label}
        </Text>
      )}
    </Pressable>
  );
