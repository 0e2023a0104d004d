import { View } from 'react-native';

import { medalOfRank } from '@/core/words/medals';
import { colors, radius, themedStyleSheet } from '@/theme';
import { medalPlate } from '@/theme/medals';
import { scale } from '@/ui/base/scale';
import { Text } from '@/ui/base/Text';

/** The place of a row in its ranking; index 0 is the first. */
export function RankBadge({ index }: { index: number }) {
  const medal = medalOfRank(index + 1);
  const later = { background: colors.tintNeutral, color: colors.mutedAlt };
  const { background, color } = medal ? medalPlate(medal) : later;
  return (
    <View style={[styles.badge, { backgroundColor: background }]}>
      <Text size={scale(11)} weight="extrabold" color={color}>
        {`#${index + 1}`}
      </Text>
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: scale(28),
    height: scale(26),
    paddingHorizontal: scale(5),
    borderRadius: radius.sm,
  },
}));
