import type { ComponentType, ReactNode } from 'react';
import { useEffect, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Keyboard, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { ModalLayer } from '@/ui/base/ModalLayer';
import { useSuspendPullToRefresh } from '@/ui/screen/Screen';

import { FloatingPanel } from './FloatingPanel';
import { useExclusiveDropdown } from './openDropdowns';

interface Props {
  open: boolean;
  trigger: ReactNode;
  onRequestClose: () => void;
  /** What the panel shows. */
  children: ReactNode;
  /** The panel has a search field: the keyboard stays, or comes. */
  searchable?: boolean;
  /** Another look for the panel, where the page isn't the kit's own. */
  panel?: ComponentType<{ children: ReactNode }>;
  style?: StyleProp<ViewStyle>;
}

/** A control and, while it is open, the panel that floats at it. */
export function DropdownAnchor({
  open,
  trigger,
  onRequestClose,
  children,
  searchable = false,
  panel,
  style,
}: Props) {
  const { t } = useTranslation();
  const anchor = useRef<View>(null);
  const [height, setHeight] = useState(0);
  useSuspendPullToRefresh(open);
  useExclusiveDropdown(open, onRequestClose);
  useEffect(() => {
    if (open && !searchable) Keyboard.dismiss();
  }, [open, searchable]);

  return (
    <View
      ref={anchor}
      collapsable={false}
      style={style}
      // A field that shows what was chosen grows under its open panel.
      onLayout={(event) => open && setHeight(event.nativeEvent.layout.height)}
    >
      {trigger}
      <ModalLayer visible={open} onClose={onRequestClose} label={t('common.select')} animationType="none">
        <FloatingPanel
          anchor={anchor}
          anchorHeight={height}
          searchable={searchable}
          onRequestClose={onRequestClose}
          panel={panel}
        >
          {children}
        </FloatingPanel>
      </ModalLayer>
    </View>
  );
}
