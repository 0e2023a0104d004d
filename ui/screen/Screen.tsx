import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** The room below a screen's content for the floating tab bar. */
export const FLOATING_NAV_SPACE = 104;

export interface ScreenProps {
  children?: ReactNode;
  withFloatingNav?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  scroll?: boolean;
  onRefresh?: () => unknown;
}

/** Open overlays call it. The platform's own refresh control needs no suspension, so it does nothing. */
export function useSuspendPullToRefresh(_open: boolean): void {}
