import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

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
  /** What a touch beside the sheet does, in words. */
  closeLabel?: string;
}

/** A panel that comes up from the bottom edge and stands on the keyboard when there is one. */
export function BottomSheet({
  visible,
  onClose,
  children,
  contentStyle,
  onDismiss,
  label,
  closeLabel,
}: BottomSheetProps) {
  useSuspendPullToRefresh(visible);
  return (
    <ModalLayer visible={visible} onClose={onClose} onClosed={onDismiss} label={label}>
      <Scrim align="bottom" onPress={onClose} closeLabel={closeLabel}>
        <SheetPanel style={contentStyle}>{children}</SheetPanel>
      </Scrim>
    </ModalLayer>
  );
}
