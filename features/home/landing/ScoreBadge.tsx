import { View } from 'react-native';

import { scale, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

/** A team's average score. */
export function ScoreBadge({ score }: { score: number }) {
  return (
    <View style={styles.badge}>
      <Text size="small" weight="extrabold" color={colors.accentInk}>
        {score}
      </Text>
    </View>
  );
}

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
