import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button, Card, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  /** Empty until one has been read. */
  code: string;
  onAgain: () => void;
  onPay: () => void;
}

export function ScanFooter({ code, onAgain, onPay }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View accessibilityLiveRegion="polite" style={[styles.footer, { bottom: bottom + 24 }]}>
      {code ? (
        <Card style={styles.card}>
          <Text size="caption" weight="extrabold" tracking={1.2} color={colors.accentInk}>
            QR DETECTED
          </Text>
          <Text weight="bold" numberOfLines={1}>
            {code}
          </Text>
          <View style={styles.buttons}>
            <Button look="ghost" label="Scan again" onPress={onAgain} style={styles.button} />
            <Button label="Pay" onPress={onPay} style={styles.button} />
          </View>
        </Card>
      ) : (
        <Text align="center" weight="semibold" color={colors.onBrand}>
          Align the QR code within the frame
        </Text>
      )}
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  footer: { position: 'absolute', start: 20, end: 20 },
  card: { gap: 6 },
  buttons: { flexDirection: 'row', gap: 10, marginTop: 8 },
  button: { flex: 1 },
}));
