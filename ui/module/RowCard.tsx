import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, radius, themedStyleSheet } from '@/theme';
import { hint } from '@/ui/base/hint';
import { IconButton } from '@/ui/base/IconButton';
import { Card } from '@/ui/surface/Card';

import { ROW_LONG_PRESS_MS, useHold } from './useHold';

interface Props {
  onPress?: () => void;
  /** The finger is on its way: time to fetch what the tap will need. */
  onPressIn?: () => void;
  /** Shows what can be done with the row: by holding it, or by the button at its end. */
  onLongPress?: () => void;
  /** Without one it is named by what it shows. */
  accessibilityLabel?: string;
  /** What a tap does. */
  accessibilityHint?: string;
  /** On the button at its end. */
  actionsLabel?: string;
  /** Its first line, where there is more: only this one makes room for the button of its actions. */
  head?: ReactNode;
  /** A control at its end, for what is done most often. */
  aside?: ReactNode;
  /**
   * Its last line. Buttons stand here: inside the row nobody who hears the screen would reach them. In a row that can be
   * held the button of its actions ends this line.
   */
  footer?: ReactNode;
  /** Of a stripe at its start. */
  accent?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A row that opens on a tap and offers its actions when it is held. While it is, it shows how long is left. */
export function RowCard({
  onPress,
  onPressIn,
  onLongPress,
  accessibilityLabel,
  accessibilityHint,
  actionsLabel,
  head,
  aside,
  footer,
  accent,
  style,
  children,
}: Props) {
  const { t } = useTranslation();
  const hold = useHold(onLongPress);
  const content = (
    <Pressable
      onPress={onPress}
      {...hold.handlers}
      onPressIn={() => {
        hold.handlers.onPressIn?.();
        onPressIn?.();
      }}
      delayLongPress={ROW_LONG_PRESS_MS}
      disabled={!onPress && !onLongPress}
      accessible={!!onPress || !!onLongPress}
      accessibilityRole={onPress ? 'button' : undefined}
      accessibilityLabel={accessibilityLabel}
      {...hint(accessibilityHint)}
      style={({ pressed }) => [styles.body, pressed && styles.pressed, style]}
    >
      {head && <View style={onLongPress && !footer && styles.beside}>{head}</View>}
      {children}
    </Pressable>
  );
  if (!onLongPress) {
    return (
      <Card lifted padding={0} accent={accent} style={aside ? styles.row : undefined}>
        {content}
        {aside}
        {footer && <View style={styles.footer}>{footer}</View>}
      </Card>
    );
  }
  const actions = (
    <IconButton
      icon="more_vert"
      label={actionsLabel ?? t('kit.actionsFor', { name: accessibilityLabel ?? '' })}
      onPress={onLongPress}
      color={colors.mutedAlt}
      size={36}
    />
  );
  return (
    <Animated.View style={hold.size}>
      <Animated.View style={[styles.ring, hold.ring]} />
      <Card lifted padding={0} accent={accent} style={!footer && styles.row}>
        {content}
        {aside}
        {footer ? (
          <View style={[styles.footer, styles.last]}>
            <View style={styles.lastWords}>{footer}</View>
            {actions}
          </View>
        ) : (
          <View style={head ? styles.atHead : styles.more}>{actions}</View>
        )}
        {hold.holding && (
          <View style={styles.track}>
            <Animated.View style={[styles.fill, hold.fill]} />
          </View>
        )}
      </Card>
    </Animated.View>
  );
}

const EDGE = 13;

const styles = themedStyleSheet((palette) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  body: { flex: 1, gap: 10, padding: EDGE, borderRadius: radius.xxl },
  pressed: { opacity: 0.9, transform: [{ translateY: 1 }] },
  footer: { paddingHorizontal: EDGE, paddingBottom: EDGE },
  last: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingEnd: 6 },
  lastWords: { flexShrink: 1 },
  more: { marginStart: -8, marginEnd: 6 },
  beside: { marginEnd: 26 },
  // Level with the picture of whom the row is about.
  atHead: { position: 'absolute', top: EDGE + 4, end: 6 },
  ring: {
    ...StyleSheet.absoluteFill,
    margin: -2,
    borderWidth: 2,
    borderColor: palette.gold,
    borderRadius: radius.xxl + 2,
    pointerEvents: 'none',
  },
  track: {
    position: 'absolute',
    bottom: 0,
    start: EDGE,
    end: EDGE,
    height: 3,
    overflow: 'hidden',
    borderRadius: radius.pill,
    backgroundColor: palette.border,
  },
  fill: { height: 3, backgroundColor: palette.gold },
}));
