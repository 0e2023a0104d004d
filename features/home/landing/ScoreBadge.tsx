/*
 * Shows a score in a round badge, rounded to one decimal to keep it short: 86.46 becomes 864.6,
 * then 865, then 86.5.
 */
import { View } from 'react-native';

import { figure } from '@/core/words/numbers';
import { scale, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

/** A team's average score, which must fit into a circle. */
export function ScoreBadge({ score }: { score: number }) {
  return (
    <View style={styles.badge}>
      <Text size="small" weight="extrabold" color={colors.accentInk}>
        {figure(Math.round(score * 10) / 10)}
      </Text>
    </View>
  );
}

/**
 * The radius is half the height, so the badge is a circle at its minimum width and a pill when the
 * text needs more.
 */
const styles = themedStyleSheet((palette) => ({
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: scale(38),
    height: scale(38),
    paddingHorizontal: scale(5),
    borderRadius: scale(19),
    backgroundColor: palette.tintGold,
  },
}));
