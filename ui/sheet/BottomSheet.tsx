import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { ModalLayer } from '@/ui/base/ModalLayer';
import { useSuspendPullToRefresh } from '@/ui/screen/Screen';

import { Scrim } from './Scrim';
import { SheetPanel } from './SheetPanel';

export interface BottomSheetProps {
  visible: boolean;
  onClose: () => void;
  children: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  /** When the sheet has gone from the screen. */
  onDismiss?: () => void;
  /** What the sheet is about, for those who hear it. */
  label?: string;
}

/** A panel that comes up from the bottom edge and stands on the keyboard when there is one. */
export function BottomSheet({
  visible,
  onClose,
  children,
  contentStyle,
  onDismiss,
  label,
}: BottomSheetProps) {
  useSuspendPullToRefresh(visible);
  return (
    <ModalLayer visible={visible} onClose={onClose} onClosed={onDismiss} label={label}>
      {/* A dialog is a window of its own, and gestures need a root in each. */}
      <GestureHandlerRootView style={styles.root}>
        <Scrim align="bottom" onPress={onClose}>
          <SheetPanel onClose={onClose} style={contentStyle}>
            {children}
          </SheetPanel>
        </Scrim>
      </GestureHandlerRootView>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
