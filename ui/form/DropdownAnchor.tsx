import type { ReactNode } from 'react';
import { useEffect, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Keyboard, View } from 'react-native';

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
  style?: StyleProp<ViewStyle>;
}

/** A control and, while it is open, the panel that floats at it. */
export function DropdownAnchor({
  open,
  trigger,
  onRequestClose,
  children,
  searchable = false,
  style,
}: Props) {
  const anchor = useRef<View>(null);
  useSuspendPullToRefresh(open);
  useExclusiveDropdown(open, onRequestClose);
  useEffect(() => {
    if (open && !searchable) Keyboard.dismiss();
  }, [open, searchable]);

  return (
    <View ref={anchor} collapsable={false} style={style}>
      {trigger}
      {open && (
        <FloatingPanel anchor={anchor} searchable={searchable} onRequestClose={onRequestClose}>
          {children}
        </FloatingPanel>
      )}
    </View>
  );
}
