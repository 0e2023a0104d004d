import { Pressable, View } from 'react-native';

import { Button, Icon, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

interface Props {
  /** Asking would be in vain. */
  isMissing: boolean;
  onAsk: () => void;
  onClose: () => void;
}

export function CameraNeeded({ isMissing, onAsk, onClose }: Props) {
  return (
    <View style={styles.page}>
      <Icon name="photo_camera" size={52} color={colors.gold} />
      <Text
        align="center"
        size="heading"
        weight="extrabold"
        color={colors.onBrand}
        accessibilityRole="header"
      >
        {isMissing ? 'No camera to scan with' : 'Camera access needed'}
      </Text>
      <Text align="center" color={colors.onBrandMuted}>
        {isMissing
          ? 'QR codes can’t be scanned on this device.'
          : 'Allow camera access to scan a QR code and pay.'}
      </Text>
      <View style={styles.buttons}>
        {!isMissing && (
          <Button look="gold" label="Grant access" accessibilityLabel="Grant camera access" onPress={onAsk} />
        )}
        <Pressable
          onPress={onClose}
          accessibilityRole="button"
          accessibilityLabel="Close"
          style={({ pressed }) => [styles.cancel, pressed && styles.pressed]}
        >
          <Text align="center" weight="bold" color={colors.onBrand}>
            Cancel
          </Text>
        </Pressable>
      </View>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 32,
    backgroundColor: palette.navy,
  },
  buttons: { width: '100%', gap: 10, maxWidth: 320, marginTop: 12 },
  cancel: { justifyContent: 'center', minHeight: 44, borderRadius: radius.md },
  pressed: { opacity: 0.72 },
}));
