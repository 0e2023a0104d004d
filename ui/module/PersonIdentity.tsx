import { View } from 'react-native';

import { colors, themedStyleSheet } from '@/theme';
import { Text } from '@/ui/base/Text';
import { Avatar } from '@/ui/dashboard/Avatar';

interface Props {
  name: string;
  /** For a name that only stands in for one. */
  initials?: string;
  avatarUrl?: string | null;
  /** Behind the initials. */
  color?: string;
  /** What tells more of the person: a role, a team. */
  meta?: string;
  size?: number;
  compact?: boolean;
}

/** Whom a row is about. */
export function PersonIdentity({
  name,
  initials,
  avatarUrl,
  color,
  meta,
  size = 44,
  compact = false,
}: Props) {
  return (
    <View style={styles.row}>
      <Avatar name={name} initials={initials} uri={avatarUrl} color={color} size={size} />
      <View style={styles.words}>
        <Text size={compact ? 'small' : 'body'} weight="extrabold" numberOfLines={3}>
          {name}
        </Text>
        {meta ? (
          <Text size="caption" color={colors.muted} numberOfLines={2}>
            {meta}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 11, minWidth: 0 },
  words: { flex: 1, gap: 1 },
}));
