import { useState } from 'react';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Pressable, View } from 'react-native';

import { colors, themedStyleSheet } from '@/theme';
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
  headerRight?: ReactNode;
  onPress?: () => void;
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
  a11yLabel = title,
  style,
  children,
}: PressableCardProps) {
  const [pressed, setPressed] = useState(false);
  const press = onPress && {
    onPress,
    onPressIn: () => setPressed(true),
    onPressOut: () => setPressed(false),
  };
  const heading = (
    <>
      <IconChip name={icon} size={scale(30)} rounded={9} background={iconBg} color={iconColor} />
      <View style={styles.titles}>
        <Text size={scale(14.5)} weight="extrabold">
          {title}
        </Text>
        {trailing ? (
          <Text size={scale(11)} color={colors.mutedAlt}>
            {trailing}
          </Text>
        ) : null}
      </View>
    </>
  );
  const content = (
    <>
      <View style={styles.header}>
        {press ? (
          <Pressable
            {...press}
            accessibilityRole="button"
            accessibilityLabel={a11yLabel}
            style={styles.heading}
          >
            {heading}
          </Pressable>
        ) : (
          <View style={styles.heading}>{heading}</View>
        )}
        {headerRight}
        {press && <Icon name="chevron_right" size={scale(20)} color={colors.faint} />}
      </View>
      {children}
    </>
  );
  return (
    <Card bordered={false} padding={0} style={[styles.card, style]}>
      {/* A touch anywhere opens the card, but only its heading is announced as a button: one around everything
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
  heading: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scale(10) },
  titles: { flex: 1 },
  pressed: { opacity: 0.6 },
}));
