import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { colors, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { scale } from '@/ui/base/scale';
import { Text } from '@/ui/base/Text';
import { Card } from '@/ui/surface/Card';
import { IconChip } from '@/ui/surface/IconChip';

import { PressableRow } from './PressableRow';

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
  return (
    <Card bordered={false} padding={0} style={[styles.card, style]}>
      <PressableRow onPress={onPress} a11yLabel={a11yLabel} style={styles.body}>
        <View style={styles.header}>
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
          {headerRight}
          {onPress && <Icon name="chevron_right" size={scale(20)} color={colors.faint} />}
        </View>
        {children}
      </PressableRow>
    </Card>
  );
}

const styles = themedStyleSheet(() => ({
  card: { overflow: 'hidden' },
  body: { padding: scale(16) },
  header: { flexDirection: 'row', alignItems: 'center', gap: scale(10) },
  titles: { flex: 1 },
}));
