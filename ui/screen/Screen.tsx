import { useQueryClient } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { RefreshControl, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { colors, themedStyleSheet } from '@/theme';

import { column } from './column';
import { KeyboardRoom, KeyboardScrollView } from './keyboard';
import { Scroller } from './Scroller';

/** The room below a screen's content for the floating tab bar. */
export const FLOATING_NAV_SPACE = 104;

export interface ScreenProps {
  children?: ReactNode;
  withFloatingNav?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  /**
   * False leaves margins, gaps and scrolling to the children, for a list of their own; "inside" also the room for the
   * keyboard, which a `Screen` among them makes.
   */
  scroll?: boolean | 'inside';
  /** Without it pulling down reads everything again that the screen shows. */
  onRefresh?: () => unknown;
}

/** The body of every screen, inside its page frame. */
export function Screen({
  children,
  withFloatingNav = true,
  contentStyle,
  scroll = true,
  onRefresh,
}: ScreenProps) {
  const { contentContainerStyle: room, ...scrolling } = useScrollingBody({ withFloatingNav, onRefresh });
  if (scroll !== true) {
    const Body = scroll ? View : KeyboardRoom;
    return <Body style={[styles.body, column, room, contentStyle]}>{children}</Body>;
  }
  return (
    <Scroller
      as={KeyboardScrollView}
      {...scrolling}
      style={styles.body}
      contentContainerStyle={[styles.sections, column, room, contentStyle]}
    >
      {children}
    </Scroller>
  );
}

/**
 * How every screen scrolls, for those that do it in their own way:
 * `<Page scroll={false} contentStyle={{ paddingBottom: 0 }}>` around `<ScrollView {...useScrollingBody()} />`.
 */
export function useScrollingBody({
  withFloatingNav = true,
  onRefresh,
}: Pick<ScreenProps, 'withFloatingNav' | 'onRefresh'> = {}) {
  const { bottom } = useSafeAreaInsets();
  const [refreshing, refresh] = useRefresh(onRefresh);
  return {
    contentContainerStyle: { paddingBottom: (withFloatingNav ? FLOATING_NAV_SPACE : 0) + bottom + 12 },
    showsVerticalScrollIndicator: false,
    alwaysBounceVertical: true,
    overScrollMode: 'always',
    keyboardShouldPersistTaps: 'handled',
    refreshControl: (
      <RefreshControl
        refreshing={refreshing}
        onRefresh={refresh}
        tintColor={colors.brandInk}
        colors={[colors.brandInk, colors.accentInk]}
        progressBackgroundColor={colors.surface}
      />
    ),
  } as const;
}

function useRefresh(onRefresh?: () => unknown) {
  const queryClient = useQueryClient();
  const [refreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    try {
      await (onRefresh ? onRefresh() : queryClient.refetchQueries({ type: 'active' }));
    } catch {
      // What failed shows its own error on the screen.
    }
    setRefreshing(false);
  };
  return [refreshing, refresh] as const;
}

/** Open overlays call it. The platform's own refresh control needs no suspension, so it does nothing. */
export function useSuspendPullToRefresh(_open: boolean): void {}

const styles = themedStyleSheet(() => ({
  body: { flex: 1 },
  sections: { paddingHorizontal: 18, gap: 13 },
}));
