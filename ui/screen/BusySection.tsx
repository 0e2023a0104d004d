import type { ReactNode } from 'react';
import { useState } from 'react';
import { View } from 'react-native';

import { radius } from '@/theme';

import { LoadingOverlay } from './LoadingOverlay';

interface Props {
  busy: boolean;
  label?: string;
  children?: ReactNode;
  gap?: number;
  /** While busy the section keeps the height that it had, whatever happens under its cover. */
  reserveHeight?: boolean;
}

export function BusySection({ busy, label, children, gap = 13, reserveHeight = false }: Props) {
  const [idleHeight, setIdleHeight] = useState(0);
  const remember = reserveHeight && !busy;
  return (
    <View
      onLayout={remember ? (event) => setIdleHeight(Math.round(event.nativeEvent.layout.height)) : undefined}
      style={{ gap, minHeight: reserveHeight && busy && idleHeight ? idleHeight : undefined }}
    >
      {children}
      <LoadingOverlay visible={busy} label={label} rounded={radius.lg} />
    </View>
  );
}
