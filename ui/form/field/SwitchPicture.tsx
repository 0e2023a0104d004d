import { Platform, Switch, View } from 'react-native';

import { colors } from '@/theme';

/** How a switch looks; what is pressed lies around it. */
export function SwitchPicture({ value }: { value: boolean }) {
  // A browser's switch has a second name for its thumb while it is on.
  const thumb = { thumbColor: colors.onBrand, activeThumbColor: colors.onBrand };
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={{ pointerEvents: 'none' }}>
      <Switch
        value={value}
        // Else the keyboard would stop at it too.
        disabled={Platform.OS === 'web'}
        trackColor={{ true: colors.brandInk, false: colors.border }}
        {...thumb}
      />
    </View>
  );
}
