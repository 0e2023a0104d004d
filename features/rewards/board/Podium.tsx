import { Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Avatar, Card, Icon, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { rankColor } from '../words';
import type { Metric } from './columns';
import type { LeaderboardRow } from './records';

interface Props {
  /** The first three of the list. */
  rows: readonly LeaderboardRow[];
  metric: Metric;
  onOpen?: (row: LeaderboardRow) => void;
}

/** The first stands in the middle, and higher. */
export function Podium({ rows: [first, second, third], ...props }: Props) {
  return (
    <Card testID="row" padding={12} style={styles.podium}>
      {second && <PodiumSpot place={2} row={second} {...props} />}
      {first && <PodiumSpot place={1} row={first} {...props} />}
      {third && <PodiumSpot place={3} row={third} {...props} />}
    </Card>
  );
}

interface PlaceProps extends Pick<Props, 'metric' | 'onOpen'> {
  place: 1 | 2 | 3;
  row: LeaderboardRow;
}

function PodiumSpot({ place, row, metric, onOpen }: PlaceProps) {
  const { t } = useTranslation();
  const { name, imageUrl, medals, points, noId } = row;
  const color = rankColor(place);
  const isFirst = place === 1;
  const size = isFirst ? 64 : 50;
  const opens = onOpen && !noId;
  return (
    <Pressable
      disabled={!opens}
      onPress={() => onOpen?.(row)}
      accessible
      accessibilityRole={opens ? 'button' : undefined}
      style={({ pressed }) => [styles.place, !isFirst && styles.lower, pressed && styles.pressed]}
    >
      <Icon name="emoji_events" size={isFirst ? 24 : 18} color={color} />
      <View style={[styles.ring, { borderColor: color, borderRadius: size }]}>
        <Avatar name={name} uri={imageUrl} size={size} rounded={size / 2} />
        <View style={[styles.badge, { backgroundColor: color }]}>
          <Text size="micro" weight="extrabold" color={place === 3 ? colors.onBrand : colors.navy}>
            {place}
          </Text>
        </View>
      </View>
      <Text align="center" size={isFirst ? 'body' : 'small'} weight="extrabold" numberOfLines={2}>
        {name}
      </Text>
      <Text align="center" size="small" weight="bold" color={colors.brandInk}>
        {metric === 'medals'
          ? t('rewards.medalTotal', { count: medals.total })
          : t('rewards.points', { count: points })}
      </Text>
    </Pressable>
  );
}

const styles = themedStyleSheet((palette) => ({
  podium: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'center', gap: 8 },
  place: { flex: 1, maxWidth: 140, alignItems: 'center', gap: 5 },
  lower: { marginTop: 16 },
  pressed: { opacity: 0.72 },
  ring: { marginBottom: 6, padding: 3, borderWidth: 2 },
  badge: {
    position: 'absolute',
    bottom: -9,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderWidth: 2,
    borderColor: palette.surface,
    borderRadius: 10,
  },
}));
