import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconButton, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

export function ScanHeader({ onClose }: { onClose: () => void }) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { top: top + 12 }]}>
      <Text size="heading" weight="extrabold" color={colors.onBrand} accessibilityRole="header">
        Scan & Pay
      </Text>
      <IconButton
        icon="close"
        label="Close"
        onPress={onClose}
        color={colors.onBrand}
        background={colors.brandFillStrong}
      />
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  header: {
    position: 'absolute',
    start: 20,
    end: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
}));
