/*
 * Draws a dashboard card with an icon, a title, optional extras in the header and free content
 * below. With onPress the card can be touched anywhere, through two nested pressables: one around
 * the whole body for touch, and one around the title for screen readers and the keyboard. Both
 * share the same handlers and the same pressed state, so either dims the whole body.
 */
import { use, useState } from 'react';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Pressable, View } from 'react-native';

import { colors, themedStyleSheet } from '@/theme';
import { HeadingLevel } from '@/ui/base/headings';
import { hint } from '@/ui/base/hint';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { scale } from '@/ui/base/scale';
import { Text } from '@/ui/base/Text';
import { Card } from '@/ui/surface/Card';
import { IconChip } from '@/ui/surface/IconChip';

export interface PressableCardProps {
  title: string;
  trailing?: string;
  icon?: IconName;
  iconBg?: string;
  iconColor?: string;
  /**
   * Stands after the titles and before the arrow, which shows only when the card can be pressed.
   */
  headerRight?: ReactNode;
  /**
   * Without it the card is a plain view and its title a plain heading.
   */
  onPress?: () => void;
  /** What a press does. */
  a11yLabel?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A dashboard's card: what it is about, what it shows, and a way in when it opens something. */
export function PressableCard({
  title,
  trailing,
  icon = 'insights',
  iconBg = colors.navy,
  iconColor = colors.gold,
  headerRight,
  onPress,
  a11yLabel,
  style,
  children,
}: PressableCardProps) {
  // Held here and not read from a Pressable's own style callback, because a press on the title
  // must dim the body around it.
  const [pressed, setPressed] = useState(false);
  // The level comes from the context around the card, so the heading fits the outline of the
  // screen it is on.
  const level = { 'aria-level': use(HeadingLevel) };
  // Undefined without onPress, and so also the test for whether the card can be pressed. The inner
  // pressable takes a touch on the title itself, so the handler runs once, not twice.
  const press = onPress && {
    onPress,
    onPressIn: () => setPressed(true),
    onPressOut: () => setPressed(false),
  };
  const name = (
    <Text size={scale(14.5)} weight="extrabold">
      {title}
    </Text>
  );
  // The heading is an accessible element only when there is no button in it; otherwise it would
  // swallow that button as a single element.
  const content = (
    <>
      <View style={styles.header}>
        <IconChip name={icon} size={scale(30)} rounded={9} background={iconBg} color={iconColor} />
        <View style={styles.titles}>
          <View accessible={!press} accessibilityRole="header" {...level}>
            {press ? (
              <Pressable {...press} accessibilityRole="button" {...hint(a11yLabel)}>
                {name}
              </Pressable>
            ) : (
              name
            )}
          </View>
          {trailing ? (
            <Text size={scale(11)} color={colors.muted}>
              {trailing}
            </Text>
          ) : null}
        </View>
        {headerRight}
        {press && <Icon name="chevron_right" size={scale(20)} color={colors.faint} />}
      </View>
      {children}
    </>
  );
  // The card's own padding is 0 and the body brings it instead, so that the touch area reaches the
  // card's edges. The outer pressable is also kept out of the tab order, which leaves one stop for
  // each card.
  return (
    <Card bordered={false} padding={0} style={[styles.card, style]}>
      {/* A touch anywhere opens the card, but only its title is announced as a button: one around everything
          would swallow the buttons inside. */}
      {press ? (
        <Pressable
          {...press}
          accessible={false}
          tabIndex={-1}
          style={[styles.body, pressed && styles.pressed]}
        >
          {content}
        </Pressable>
      ) : (
        <View style={styles.body}>{content}</View>
      )}
    </Card>
  );
}

const styles = themedStyleSheet(() => ({
  card: { overflow: 'hidden' },
  body: { padding: scale(16) },
  header: { flexDirection: 'row', alignItems: 'center', gap: scale(10) },
  titles: { flex: 1 },
  pressed: { opacity: 0.6 },
}));
