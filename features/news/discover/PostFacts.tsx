import { View } from 'react-native';

import { Icon, Pill, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { writtenDay } from '../words';
import type { SharedPost } from './sharedPost';

export const PostFacts = ({ post: { category, pinned, date } }: { post: SharedPost }) => (
  <View style={styles.facts}>
    {category ? <Pill label={category} color={colors.accentInk} background={colors.tintGold} /> : null}
    {pinned && <Icon name="push_pin" size={15} color={colors.brandInk} />}
    <Text align="end" size="caption" weight="semibold" color={colors.mutedAlt} style={styles.date}>
      {writtenDay(date)}
    </Text>
  </View>
);

const styles = themedStyleSheet(() => ({
  facts: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  date: { flex: 1 },
}));
