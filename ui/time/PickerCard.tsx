import type { ReactNode } from 'react';
import { View } from 'react-native';

import { radius, themedStyleSheet } from '@/theme';
import { ModalLayer } from '@/ui/base/ModalLayer';
import { Scrim } from '@/ui/sheet/Scrim';

interface PickerCardProps {
  visible: boolean;
  onClose: () => void;
  label: string;
  closeLabel: string;
  children: ReactNode;
}

/** The card of a date or a time, in the middle of the screen. */
export function PickerCard({ visible, onClose, label, closeLabel, children }: PickerCardProps) {
  return (
    <ModalLayer visible={visible} onClose={onClose} label={label}>
      <Scrim onPress={onClose} closeLabel={closeLabel}>
        <View style={styles.raised}>
          <View style={styles.card}>{children}</View>
        </View>
      </Scrim>
    </ModalLayer>
  );
}

const styles = themedStyleSheet((palette, shadows) => ({
  raised: {
    width: '100%',
    maxWidth: 380,
    maxHeight: '100%',
    borderRadius: radius.xxl,
    backgroundColor: palette.surface,
    ...shadows.lifted,
  },
  card: { flexShrink: 1, overflow: 'hidden', borderRadius: radius.xxl },
}));
