import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { useNameInRow } from '@/ui/base/rowName';

interface Props {
  /** Shows the photo large. Absent where there is none. */
  onPress?: () => void;
  /** What a press does where it is something else. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Around a small photo that can be seen large. */
export function PhotoButton({ onPress, label, style, children }: Props) {
  const { t } = useTranslation();
  const name = useNameInRow(label ?? t('account.viewPhoto'));
  if (!onPress) return <View style={style}>{children}</View>;
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={name}
      style={({ pressed }) => [style, pressed && { opacity: 0.6 }]}
    >
      {children}
    </Pressable>
  );
}
