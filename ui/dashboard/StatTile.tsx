import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { colors, radius, themedStyleSheet } from '@/theme';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { Skeleton } from '@/ui/state/Skeleton';
import { Card } from '@/ui/surface/Card';
import { IconChip } from '@/ui/surface/IconChip';
import { Stripe } from '@/ui/surface/Stripe';

export interface StatTileProps {
  label: string;
  value: string | number | null | undefined;
  sub?: string;
  icon?: IconName;
  iconColor?: string;
  iconBg?: string;
  valueColor?: string;
  topBorderColor?: string;
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function StatTile({
  label,
  value,
  sub,
  icon,
  iconColor = colors.brandInk,
  iconBg = colors.tintNeutral,
  valueColor = colors.ink,
  topBorderColor,
  loading = false,
  style,
}: StatTileProps) {
  return (
    <Card padding={14} style={[styles.tile, style]}>
      {topBorderColor && <Stripe along="top" color={topBorderColor} />}
      <View style={styles.top}>
        <Text size="micro" weight="bold" tracking={0.4} color={colors.muted} style={styles.label}>
          {label}
        </Text>
        {icon && (
          <IconChip
            name={icon}
            size={30}
            iconSize={17}
            rounded={radius.sm}
            color={iconColor}
            background={iconBg}
          />
        )}
      </View>
      {loading ? (
        <Skeleton width={52} height={20} label={label} style={styles.valueSkeleton} />
      ) : (
        <Text
          size="figure"
          weight="extrabold"
          color={valueColor}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.value}
        >
          {value ?? '—'}
        </Text>
      )}
      {!!sub && loading && <Skeleton width={38} height={8} style={styles.subSkeleton} />}
      {!!sub && !loading && (
        <Text size="micro" weight="semibold" color={colors.muted}>
          {sub}
        </Text>
      )}
    </Card>
  );
}

const styles = themedStyleSheet(() => ({
  tile: { flex: 1 },
  top: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: 6,
    minHeight: 30,
    marginBottom: 4,
  },
  label: { flex: 1 },
  value: { lineHeight: 24 },
  valueSkeleton: { marginVertical: 2 },
  subSkeleton: { marginVertical: 2 },
}));
