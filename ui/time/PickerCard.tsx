import type { ReactNode } from 'react';

import { ModalLayer } from '@/ui/base/ModalLayer';
import { Scrim } from '@/ui/sheet/Scrim';
import { RaisedCard } from '@/ui/surface/RaisedCard';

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
        <RaisedCard style={{ maxWidth: 380, maxHeight: '100%' }}>{children}</RaisedCard>
      </Scrim>
    </ModalLayer>
  );
}
