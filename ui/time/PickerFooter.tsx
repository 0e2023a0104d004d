import { Pressable, View } from 'react-native';

import { colors, radius, themedStyleSheet } from '@/theme';
import { Text } from '@/ui/base/Text';

export interface PickerButton {
  label: string;
  onPress: () => void;
  disabled?: boolean;
  primary?: boolean;
  /** What the button would take over, for those who can't see it. */
  value?: string;
}

export function PickerFooter({ buttons }: { buttons: PickerButton[] }) {
  return (
    <View style={styles.footer}>
      {buttons.map(({ label, onPress, disabled = false, primary = false, value }) => (
        <Pressable
          key={label}
          onPress={onPress}
          disabled={disabled}
          accessibilityRole="button"
          aria-disabled={disabled}
          accessibilityValue={{ text: value }}
          style={({ pressed }) => [
            styles.button,
            primary && styles.primary,
            pressed && styles.pressed,
            disabled && styles.disabled,
          ]}
        >
          <Text
            size={13.5}
            weight="extrabold"
            color={primary ? colors.onBrand : colors.brandInk}
            numberOfLines={1}
          >
            {label}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  footer: {
    flexDirection: 'row',
    gap: 8,
    padding: 14,
    borderTopWidth: 1,
    borderTopColor: palette.borderSoft,
  },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    borderRadius: radius.md,
    backgroundColor: palette.tintNeutral,
  },
  primary: { backgroundColor: palette.navy },
  pressed: { opacity: 0.72 },
  disabled: { opacity: 0.42 },
}));
